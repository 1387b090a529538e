import { View } from 'react-native';

/** A page that has its place in the app but no content yet. */
export const EmptyPage = () => <View style={{ flex: 1 }} />;
