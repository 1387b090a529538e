/*
 * Shows suggested names as a wrapping row of chips and passes the tapped one to `onPick`. It keeps
 * no state and shows the list as given.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { chip, space } from '@/core/tokens';
import { Icon, Text, Touchable } from '@/ui';

interface SubjectSuggestionChipsProps {
  /**
   * The names serve as keys, so each may occur only once.
   */
  suggestions: readonly string[];
  onPick: (name: string) => void;
}

/** Suggested subject names, each filled in with one tap. */
export function SubjectSuggestionChips({ suggestions, onPick }: SubjectSuggestionChipsProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // An empty row would still count as a child in a parent that spaces its children with `gap`, and
  // leave a blank space there.
  if (suggestions.length === 0) return null;
  return (
    <View style={styles.row}>
      {suggestions.map((subject) => (
        <Touchable
          key={subject}
          aria-label={t('home.addSuggestionA11y', { subject })}
          onPress={() => onPick(subject)}
          style={[styles.chip, { backgroundColor: colors.surface, borderColor: colors.border }]}
        >
          <Icon name="plus" size={14} color="accent" />
          <Text variant="buttonSm">{subject}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  chip: { ...chip.action, flexDirection: 'row', alignItems: 'center', gap: space.xs },
});
