import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { clockFont, font, lh, ls } from '@/core/tokens';
import { ClockText } from './ClockText';
import { type ClockFaceProps, groupsOf } from './clock';

const UNITS = ['hours', 'minutes', 'seconds'] as const;
const LEADING = 0.92;

/** The groups as a headline, a line for each, with the names of their units. */
export function EditorialClock({ time, accent, colors, longEdge, shortEdge }: ClockFaceProps) {
  const { t } = useTranslation();
  const size = Math.max(28, Math.min((0.84 * shortEdge) / 3.16, (0.72 * longEdge) / 2.2));
  const unitSize = Math.max(9, 0.115 * size);
  const rule = { height: 1, marginVertical: 0.1 * size, backgroundColor: withAlpha(colors.text, 0.18) };
  const unit = {
    lineHeight: lh(1.2 * unitSize),
    letterSpacing: ls(0.22 * unitSize),
    marginBottom: 0.16 * LEADING * size,
  };
  const groups = groupsOf(time);
  const units = UNITS.slice(-groups.length);
  return (
    // A long name of a unit, or a third digit, widens all lines.
    <View style={{ minWidth: 1.66 * size + 6.4 * unitSize }}>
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
            <ClockText family={font.bold} size={unitSize} color={accent} style={unit}>
              {t(`focus.editorialUnits.${name}`)}
            </ClockText>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'flex-end' } });
