import { View } from 'react-native';
import { sectionHeader } from '@/core/tokens';
import { Text } from '../Text';

/** The small heading above a group of rows or cards. */
export function SectionHeader({ title }: { title: string }) {
  return (
    <View style={{ height: sectionHeader.height, flexDirection: 'row', alignItems: 'center' }}>
      <Text
        variant="sectionLabel"
        color="textSecondary"
        role="heading"
        aria-level={2}
        allowFontScaling={false}
      >
        {title}
      </Text>
    </View>
  );
}
