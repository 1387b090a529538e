import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { space } from '@/core/tokens';
import { Text } from '@/ui';
import type { ActivityDay } from '@/utils/activity';
import { secondsLabel } from './kit/labels';
import { SubjectLine, type SubjectLookup } from './kit/subjects';

interface SubjectBreakdownProps {
  day: Pick<ActivityDay, 'bySubject'>;
  lookOf: SubjectLookup;
  limit?: number;
}

/** The subjects of one day, most time first. */
export function SubjectBreakdown({ day: { bySubject }, lookOf, limit = 4 }: SubjectBreakdownProps) {
  const { t } = useTranslation();
  if (bySubject.length === 0) return null;
  return (
    <View style={styles.list}>
      {bySubject.slice(0, limit).map(({ name, seconds }) => (
        <SubjectLine key={name} {...lookOf(name)} time={secondsLabel(seconds)} />
      ))}
      {bySubject.length > limit && (
        <Text variant="caption" color="textTertiary">
          {t('stats.charts.moreSubjects', { count: bySubject.length - limit })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: space.sm, gap: space.xs },
});
