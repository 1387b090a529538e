import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { clockFont, font, lh, ls } from '@/core/tokens';
import { useTextFit } from '@/platform/textFit';
import { textStart } from '@/platform/textStart';
import { accentInk } from '../shapes/colors';
import { ClockText } from './ClockText';
import { type ClockFaceProps, groupsOf } from './clock';

const UNITS = ['hours', 'minutes', 'seconds'] as const;
const LEADING = 0.92;

/** Hours, minutes and seconds in large digits, each on a line of its own with the name of the unit. */
export function EditorialClock({ time, accent, colors, longEdge, shortEdge }: ClockFaceProps) {
  const { t } = useTranslation();
  const size = Math.max(28, Math.min((0.84 * shortEdge) / 3.16, (0.72 * longEdge) / 2.2));
  const rule = { height: 1, marginVertical: 0.1 * size, backgroundColor: withAlpha(colors.text, 0.18) };
  const groups = groupsOf(time);
  const ink = accentInk(accent, colors);
  const units = UNITS.slice(-groups.length);
  return (
    <View>
      {units.map((name, place) => (
        <Fragment key={name}>
          {place > 0 && <View style={rule} />}
          <View style={[styles.line, { gap: 0.34 * size }]}>
            <View style={[styles.line, { minWidth: 1.32 * size }]}>
              <ClockText
                family={clockFont.poster}
                size={size}
                leading={LEADING}
                color={colors.text}
                style={{ letterSpacing: -0.03 * size }}
              >
                {groups[place]}
              </ClockText>
            </View>
            <Unit key={size} name={t(`focus.editorialUnits.${name}`)} numeralSize={size} color={ink} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/** A long name shrinks, so that the face is equally wide in every language. */
function Unit({ name, numeralSize, color }: { name: string; numeralSize: number; color: string }) {
  const size = Math.max(9, 0.115 * numeralSize);
  const fit = useTextFit(name, 0.6, size);
  const letterSpacing = ls(0.22 * size);
  const style = {
    // Lets the letter spacing after the last letter stick out of the line, so that it takes up no width.
    width: 6.4 * size + letterSpacing,
    marginEnd: -letterSpacing,
    marginBottom: 0.16 * LEADING * numeralSize,
    lineHeight: lh(1.2 * size),
    letterSpacing,
  };
  return (
    <ClockText
      {...fit}
      numberOfLines={1}
      family={font.bold}
      size={size}
      color={color}
      style={[textStart, fit.style, style]}
    >
      {name}
    </ClockText>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'flex-end' } });
