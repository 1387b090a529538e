import { createContext, use } from 'react';
import type { TextProps } from './Text';
import { Text } from './Text';

/** The id by which a dialog names itself after its title. */
export const DialogTitleId = createContext<string | undefined>(undefined);

export const DialogTitle = (props: TextProps) => (
  <Text variant="modalTitle" role="heading" nativeID={use(DialogTitleId)} {...props} />
);
