/*
 * Draws a row of choices and marks the one whose id equals `chosen`. It keeps no state: a press
 * reports the id through `onChoose`, and the mark moves only when the caller passes another
 * `chosen`. The type `Id` ties the options, the choice and the callback to one set of strings.
 */
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { isDarkTheme, useTheme } from '@/core/theme';
import { space, stroke } from '@/core/tokens';
import { FitText, type GlyphName, Icon, Touchable } from '@/ui';
import { settingsStyles } from './settingsStyles';

/**
 * The label is a key that is translated while rendering, so a list of options can be a constant
 * outside any component.
 */
export type Option<Id> = readonly [id: Id, label: PlainTextKey, icon: GlyphName];

interface OptionCardsProps<Id> {
  options: readonly Option<Id>[];
  chosen: Id;
  onChoose: (id: Id) => void;
}

/** Choices side by side, all of one width. */
export function OptionCards<Id extends string>({ options, chosen, onChoose }: OptionCardsProps<Id>) {
  const { t } = useTranslation();
  const { theme, colors } = useTheme();
  // Made during rendering because these colours depend on the theme, which a style sheet created
  // once cannot follow.
  const idle = {
    borderColor: colors.border,
    backgroundColor: isDarkTheme(theme) ? 'rgba(255,255,255,0.03)' : '#FFFFFF',
  };
  const marked = { borderColor: colors.accent, backgroundColor: withAlpha(colors.accent, 0.08) };
  return (
    <View style={settingsStyles.themeSelectorContainer}>
      {options.map(([id, label, icon]) => {
        const selected = id === chosen;
        return (
          <Touchable
            key={id}
            aria-selected={selected}
            onPress={() => onChoose(id)}
            style={[
              settingsStyles.themeCardOption,
              selected ? [styles.selected, marked] : [styles.idle, idle],
            ]}
          >
            <Icon
              name={icon}
              size={18}
              color={selected ? 'accent' : 'textSecondary'}
              style={settingsStyles.themeIconMargin}
            />
            <FitText
              variant="buttonSm"
              color={selected ? 'accent' : 'text'}
              numberOfLines={2}
              minScale={0.6}
              style={styles.label}
            >
              {t(label)}
            </FitText>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The extra padding of an idle card makes up for the thicker border of the chosen one. With
 * strokes of 1 and 2, say, both have an inset of `space.xs` + 2, so the content does not shift
 * when the choice moves.
 */
const styles = StyleSheet.create({
  idle: { padding: space.xs + stroke.thin },
  selected: { padding: space.xs, borderWidth: stroke.thick },
  label: { flexShrink: 1, textAlign: 'center' },
});
