import { router } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { contrastOn } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { useSubjectColors } from '@/sessions/useSubjectColors';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { useSubjectLabel } from '@/timer/useSubjectLabel';
import { Icon, Text, Touchable } from '@/ui';
import { useHomeMetrics } from './useHomeMetrics';

/** Where the student picks the subject of the next run. */
export function SubjectRow({ onAdd }: { onAdd: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { gutter, labelGap, chipPadX, chipPadY } = useHomeMetrics();
  const subjects = useStudyTimer((state) => state.settings.subjects);
  const padding = { paddingHorizontal: chipPadX, paddingVertical: chipPadY };
  return (
    <View>
      <View style={[styles.heading, { marginBottom: labelGap }]}>
        <Text variant="sectionLabel" color="textSecondary" numberOfLines={1} style={styles.label}>
          {t('home.selectSubjects')}
        </Text>
        {subjects.length > 1 && (
          <Touchable hitSlop={12} onPress={() => router.push('/rearrange-subjects')} style={styles.rearrange}>
            <Icon name="swap-vertical" size={14} color="accent" />
            <Text variant="metaStrong" color="accent">
              {t('home.rearrange')}
            </Text>
          </Touchable>
        )}
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ marginHorizontal: -gutter }}
        contentContainerStyle={[styles.chips, { paddingHorizontal: gutter }]}
      >
        {subjects.map((name) => (
          <SubjectChip key={name} name={name} padding={padding} />
        ))}
        <Touchable onPress={onAdd} style={[styles.chip, styles.add, padding, { borderColor: colors.accent }]}>
          <Text variant="buttonSm" color="accent" style={styles.chipText}>
            {t('home.addSubjectChip')}
          </Text>
        </Touchable>
      </ScrollView>
    </View>
  );
}

interface SubjectChipProps {
  name: string;
  padding: { paddingHorizontal: number; paddingVertical: number };
}

function SubjectChip({ name, padding }: SubjectChipProps) {
  const { colors } = useTheme();
  const label = useSubjectLabel();
  const color = useSubjectColors().get(name) ?? colors.accent;
  const selected = useStudyTimer((state) => state.currentSubject === name);
  const isRunning = useStudyTimer((state) => state.isRunning);
  const select = useStudyTimer((state) => state.setCurrentSubject);
  const fill = selected ? color : colors.surface;
  return (
    <Touchable
      aria-selected={selected}
      onPress={() => !isRunning && select(name)}
      style={[styles.chip, padding, { borderColor: fill, backgroundColor: fill }]}
    >
      <Text
        variant="buttonSm"
        color={selected ? contrastOn(color) : 'textSecondary'}
        numberOfLines={1}
        style={styles.chipText}
      >
        {label(name)}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  label: { flex: 1 },
  rearrange: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  chips: { gap: space.sm },
  // The focus ring stays within the scroller.
  chip: { borderRadius: radius.pill, borderWidth: stroke.thin, outlineOffset: -3 },
  add: { borderStyle: 'dashed' },
  chipText: { maxWidth: 140, lineHeight: 18 },
});
