import { RefreshControl, type RefreshControlProps } from 'react-native';

/** Pass this as a scroll view's `refreshControl`. */
export const PullToRefresh = (props: RefreshControlProps) => <RefreshControl {...props} />;
