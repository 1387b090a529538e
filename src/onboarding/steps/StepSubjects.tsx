/*
 * Lets the user pick subjects from a two-column grid of chips or type one of their own. The parent
 * owns the chosen subjects and the draft; this step only reports toggles, edits and additions,
 * then redraws from the new props. `subjectChips` merges the chosen and suggested names into one
 * list, and `findSubject` decides for each name whether its chip is drawn as chosen.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { accentSurface } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { MAX_FONT_SCALE, radius, space, stroke, useText } from '@/core/tokens';
import { fieldProps } from '@/platform/control';
import { textStart } from '@/platform/textStart';
import { FitText, Icon, KeyboardLift, Touchable } from '@/ui';
import { trimName } from '@/utils/names';
import { findSubject, type OnboardingSubject, subjectChips } from '../flow';
import { StepShell } from '../StepShell';
import { share } from '../sizes';

/**
 * Applies to the text as typed, so spaces at the ends count, too, although `canAdd` ignores them.
 */
const MAX_NAME_LENGTH = 20;

interface StepSubjectsProps {
  subjects: readonly OnboardingSubject[];
  suggestions: readonly string[];
  /** The text of the field. */
  draft: string;
  onDraftChange: (text: string) => void;
  /**
   * Gets the draft untrimmed, since trimming here serves only the check for `canAdd`. Emptying the
   * field afterwards is up to the parent, which holds its text.
   */
  onAdd: (name: string) => void;
  /**
   * Called with the name for chosen and unchosen chips alike, so the parent has to work out which
   * way to switch.
   */
  onToggle: (name: string) => void;
  contentHeight: number;
  gap: number;
}

export function StepSubjects(props: StepSubjectsProps) {
  const { subjects, suggestions, draft, onDraftChange, onAdd, onToggle, contentHeight, gap } = props;
  const { t } = useTranslation();
  const { theme, colors } = useTheme();
  const text = useText();

  // The height of a chip. At a `contentHeight` of 400 it is 56; at 500, 14 % would be 70, so the
  // upper limit of 68 applies.
  const height = share(contentHeight, 0.14, 44, 68);
  const rowGap = share(contentHeight, 0.025, space.sm, space.md);
  const marginTop = share(contentHeight, 0.045, space.md, space.xxxl);
  // Shared by the unchosen chips and the text field, so that they look alike.
  const plain = { backgroundColor: colors.surface, borderColor: colors.border };
  // Guards both ways to add. The button is disabled by it, but the keyboard's submit key would
  // still fire, so that handler checks it as well.
  const canAdd = trimName(draft) !== '';

  return (
    <StepShell
      title="onboarding.subjects.title"
      subtitle={t('onboarding.subjects.subtitle')}
      titlePlacement="bottom"
      topGap={gap}
    >
      <KeyboardLift atLeast={space.xxl}>
        <View style={[styles.grid, { marginTop, rowGap }]}>
          {subjectChips(subjects, suggestions).map((name) => {
            // Undefined if the name is only a suggestion. The name is also the React key, so the
            // list must not contain it twice.
            const chosen = findSubject(subjects, name);
            // Stays undefined for an unchosen chip, which then falls back to `plain` and the
            // default text colour. The thicker border of a chosen chip doesn't shift the grid,
            // because the chip's width and height are fixed and include the border.
            const surface = chosen && accentSurface(chosen.color, theme);
            return (
              <Touchable
                key={name}
                dim={0.85}
                aria-selected={chosen !== undefined}
                onPress={() => onToggle(name)}
                style={[
                  styles.chip,
                  { height },
                  surface
                    ? { backgroundColor: surface.fill, borderColor: surface.fill, borderWidth: stroke.thick }
                    : plain,
                ]}
              >
                <FitText variant="buttonSm" color={surface?.ink} minScale={0.75} style={styles.name}>
                  {name}
                </FitText>
              </Touchable>
            );
          })}
        </View>
        <View style={[styles.entry, { marginTop }]}>
          <TextInput
            value={draft}
            onChangeText={onDraftChange}
            {...fieldProps({ onSubmitEditing: () => canAdd && onAdd(draft) })}
            maxLength={MAX_NAME_LENGTH}
            returnKeyType="done"
            aria-label={t('onboarding.subjects.addPlaceholder')}
            placeholder={t('onboarding.subjects.addPlaceholder')}
            placeholderTextColor={colors.textTertiary}
            cursorColor={colors.accent}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            style={[
              text.bodySm,
              textStart,
              styles.field,
              plain,
              { color: colors.text, outlineColor: colors.accent },
            ]}
          />
          <Touchable
            dim={0.85}
            aria-label={t('onboarding.subjects.addA11y')}
            disabled={!canAdd}
            onPress={() => onAdd(draft)}
            style={[styles.add, { backgroundColor: colors.accent, opacity: canAdd ? 1 : 0.4 }]}
          >
            <Icon name="plus" color="onAccent" />
          </Touchable>
        </View>
      </KeyboardLift>
    </StepShell>
  );
}

/**
 * Two chips of 48 % leave 4 % between them, and a third no longer fits, so it wraps. `minWidth: 0`
 * lets the field shrink beside the add button in a browser, where inputs otherwise keep a minimum
 * width.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  chip: {
    width: '48%',
    justifyContent: 'center',
    paddingHorizontal: space.sm,
    borderRadius: radius.md,
    borderWidth: stroke.thin,
  },
  name: { textAlign: 'center' },
  entry: { flexDirection: 'row', gap: space.sm },
  field: { flex: 1, minWidth: 0, padding: space.md, borderRadius: radius.md, borderWidth: stroke.thin },
  add: { width: 48, borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
});
