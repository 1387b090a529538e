import { router } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { contrastOn } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke, useText } from '@/core/tokens';
import { useSubjectColors } from '@/subjects/useSubjectColors';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { Icon, Text, Touchable, type TouchableProps } from '@/ui';
import { useHomeMetrics } from './useHomeMetrics';

/** Where the student picks the subject of the next run. */
export function SubjectRow({ onAdd }: { onAdd: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { gutter, labelGap } = useHomeMetrics();
  const subjects = useSetting('subjects');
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
          <SubjectChip key={name} name={name} />
        ))}
        <Chip
          label={t('home.addSubjectChip')}
          color={colors.accent}
          onPress={onAdd}
          style={[styles.add, { borderColor: colors.accent }]}
        />
      </ScrollView>
    </View>
  );
}

function SubjectChip({ name }: { name: string }) {
  const { colors } = useTheme();
  const label = useSubjectLabel();
  const color = useSubjectColors().get(name) ?? colors.accent;
  const selected = useStudyTimer((state) => state.currentSubject === name);
  const isRunning = useStudyTimer((state) => state.isRunning);
  const select = useStudyTimer((state) => state.setCurrentSubject);
  const fill = selected ? color : colors.surface;
  return (
    <Chip
      label={label(name)}
      color={selected ? contrastOn(color) : colors.textSecondary}
      aria-selected={selected}
      onPress={() => !isRunning && select(name)}
      style={{ borderColor: fill, backgroundColor: fill }}
    />
  );
}

interface ChipProps extends TouchableProps {
  label: string;
  color: string;
}

function Chip({ label, color, style, ...rest }: ChipProps) {
  const { buttonSm } = useText();
  const { chipPadX, chipPadY } = useHomeMetrics();
  return (
    <Touchable
      {...rest}
      style={[styles.chip, { paddingHorizontal: chipPadX, paddingVertical: chipPadY }, style]}
    >
      <Text
        variant="buttonSm"
        color={color}
        numberOfLines={1}
        style={{ maxWidth: 140, lineHeight: buttonSm.lineHeight + 2 }}
      >
        {label}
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
});
