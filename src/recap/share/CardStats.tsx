/*
 * Shows a card's figures in one of two layouts, chosen by the theme's style. `useStats` turns the
 * card's data into one list of translated figures, which is cut into rows of three for either
 * layout. A hidden ruler measures the labels, and the result sets one font size for all of them.
 * The first render happens before that measurement, at full size.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NONE } from '@/charts/kit/labels';
import { useTranslation } from '@/core/i18n';
import { clamp } from '@/core/numbers';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { type GlyphName, Icon, Ruler } from '@/ui';
import { CardText } from './CardText';
import type { ShareCardData, ShareCardExtra } from './cardFigures';
import type { ShareTheme } from './themes';

interface Stat extends ShareCardExtra {
  /**
   * Also the React key within a row of the panel, so the figures of a row need different icons.
   */
  icon: GlyphName;
  /**
   * Without it the icon takes the accent colour. Only tiles show icons.
   */
  tint?: string;
}

/**
 * Given to the extras by position. Extras beyond the fourth are dropped, as there is no icon for
 * them.
 */
const EXTRA_ICONS = ['trophy', 'calendar-month', 'target', 'chart-line'] as const;
const COLUMNS = [0, 1, 2];
/**
 * The room for a label, from the card's inner width of 278. Glass: less two gaps of 8, a third is
 * 262 / 3, and less 18 of padding and 2 of border it is 202 / 3. Poster: less 2 of border, a third
 * is 92, and less 12 of padding and 1 for the divider it is 79. Changed paddings, gaps or borders
 * must be carried over to these numbers.
 */
const LABEL_WIDTH = { poster: 79, glass: 202 / 3 };
const LABEL = { size: 9, line: 11, spacing: 0.6, capitals: true };

function useStats({ theme, streak, activeDays, periodDays, topSubject, extras = [] }: ShareCardData): Stat[] {
  const { t } = useTranslation();
  const subjectLabel = useSubjectLabel();
  // Left out unless both numbers are known. Zero active days are still shown, as the check is for
  // undefined.
  const days: Stat[] =
    activeDays === undefined || periodDays === undefined
      ? []
      : [
          {
            icon: 'calendar-check',
            label: t('wrapped.card.activeDays'),
            value: t('wrapped.card.daysOf', { active: activeDays, total: periodDays }),
          },
        ];
  return [
    {
      icon: 'fire',
      tint: theme.streakTint,
      label: t('wrapped.card.streakLabel'),
      value: t('wrapped.dayCount', { count: streak }),
    },
    ...days,
    {
      icon: 'book-open-variant',
      label: t('wrapped.card.topSubject'),
      value: subjectLabel(topSubject || NONE),
    },
    ...extras.slice(0, EXTRA_ICONS.length).map((extra, index) => ({ ...extra, icon: EXTRA_ICONS[index]! })),
  ];
}

/** A card's figures in rows of three: as tiles, or as the cells of one panel. */
export function CardStats({ data }: { data: ShareCardData }) {
  const { theme } = data;
  const stats = useStats(data);
  // Zero until the ruler reports. The division then gives infinity, which is clamped to 1. On
  // glass, a widest label of 101 gives a factor of 2/3 and a size of 6. The factor stops at 0.6,
  // and beyond that each label shrinks by itself.
  const [widest, setWidest] = useState(0);
  // All labels have the same size, at which the widest one fits.
  const labelSize = LABEL.size * clamp(LABEL_WIDTH[theme.style] / widest, 0.6, 1);
  // Measures the labels at full size, not at `labelSize`. Otherwise each new size would change the
  // measurement it is based on.
  const ruler = (
    <Ruler onMeasure={setWidest}>
      {stats.map(({ label }) => (
        <CardText key={label} {...LABEL} color={theme.inkDim}>
          {label}
        </CardText>
      ))}
    </Ruler>
  );
  // Seven figures give rows of 3, 3 and 1.
  const rows = Array.from({ length: Math.ceil(stats.length / 3) }, (_, row) =>
    stats.slice(3 * row, 3 * row + 3),
  );
  const shared = { theme, labelSize };

  if (theme.style === 'poster') {
    return (
      <View style={[styles.panel, { backgroundColor: theme.glass, borderColor: theme.hairline }]}>
        {ruler}
        {rows.map((row, index) => (
          <View
            key={index}
            style={[styles.row, index > 0 && { borderTopWidth: 1, borderColor: theme.hairline }]}
          >
            {row.map((stat, column) => (
              <PanelCell key={stat.icon} stat={stat} isFirst={column === 0} {...shared} />
            ))}
          </View>
        ))}
      </View>
    );
  }
  // Every row has three columns, even if some are empty, so a single tile in the last row keeps
  // its width. In the panel, the cells of a short row grow to fill it.
  return (
    <View style={styles.apart}>
      {ruler}
      {rows.map((row, index) => (
        <View key={index} style={[styles.row, styles.apart]}>
          {COLUMNS.map((column) => (
            <View key={column} style={styles.third}>
              {row[column] && <StatTile stat={row[column]} {...shared} />}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

interface StatProps {
  stat: Stat;
  theme: ShareTheme;
  labelSize: number;
}

/**
 * `size` and `spacing` must follow the spread of `LABEL` to replace its values. At size 6 the
 * spacing is 0.4.
 */
const Label = ({ stat, theme, labelSize }: StatProps) => (
  <CardText
    {...LABEL}
    size={labelSize}
    // Letter spacing shrinks with the font, or the widest label would shrink further than the others.
    spacing={(LABEL.spacing * labelSize) / LABEL.size}
    color={theme.inkDim}
    shrinkTo={0.6}
  >
    {stat.label}
  </CardText>
);

/**
 * The line along the top edge is positioned absolutely, so it takes no room, and the tile's
 * `overflow` cuts it to the rounded corners.
 */
function StatTile(props: StatProps) {
  const { stat, theme } = props;
  return (
    <View style={[styles.tile, { backgroundColor: theme.glass, borderColor: theme.hairline }]}>
      <View style={[styles.highlight, { backgroundColor: theme.ink }]} />
      <Label {...props} />
      <View style={styles.valueRow}>
        <Icon name={stat.icon} size={12} color={stat.tint ?? theme.accent} />
        <CardText size={15} line={18} color={theme.ink} shrinkTo={0.44} style={styles.third}>
          {stat.value}
        </CardText>
      </View>
    </View>
  );
}

/**
 * The divider is on the start side of all but the first cell, so it lies between cells in both
 * reading directions.
 */
function PanelCell({ isFirst, ...props }: StatProps & { isFirst: boolean }) {
  const { stat, theme } = props;
  return (
    <View style={[styles.cell, !isFirst && { borderStartWidth: 1, borderColor: theme.hairline }]}>
      <CardText size={17} line={21} color={theme.ink} shrinkTo={0.5}>
        {stat.value}
      </CardText>
      <Label {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  apart: { gap: 8 },
  third: { flex: 1 },
  tile: {
    gap: 5,
    paddingHorizontal: 9,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 14,
    overflow: 'hidden',
  },
  highlight: { position: 'absolute', top: 0, start: 0, end: 0, height: 1, opacity: 0.14 },
  valueRow: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  panel: { borderWidth: 1, borderRadius: 18, overflow: 'hidden' },
  cell: { flex: 1, alignItems: 'center', gap: 2, paddingHorizontal: 6, paddingVertical: 10 },
});
