import { RefreshControl, type RefreshControlProps } from 'react-native';

/** What a scroll view takes as its `refreshControl`. */
export const PullToRefresh = (props: RefreshControlProps) => <RefreshControl {...props} />;
