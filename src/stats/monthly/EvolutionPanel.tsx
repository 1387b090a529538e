/*
 * Puts the month's `Evolution` into words: a row for the leading subject, rows for a gaining and a
 * fading one if there are any, and a tip. `EvolutionPanel` draws the frame and the title in any
 * case and shows a caption when there is nothing to compare. The figures come ready-made; here
 * they are only formatted and joined with translated texts and subject names.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, space, stroke } from '@/core/tokens';
import { useSubjectLabel } from '@/subjects/useSubjectLabel';
import { useSetting } from '@/timer/useSetting';
import { type GlyphName, Icon, Text } from '@/ui';
import { formatFixed } from '@/utils/format';
import { DEFAULT_SUBJECT } from '@/utils/subjectLabel';
import { Caption } from '../frame/StatsCard';
import type { Evolution, EvolutionTip } from './monthlyFigures';

/**
 * The skeleton of the month uses this frame as well, so a change of padding or border shows in
 * both.
 */
export function Well({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.well, { backgroundColor: colors.accentWash, borderColor: colors.accentTint }]}>
      {children}
    </View>
  );
}

/**
 * Returns a function that gives a subject's label, or null for the built-in subject while the user hasn't
 * named it: its label "All" fits into no sentence.
 */
function useOwnName() {
  const labelOf = useSubjectLabel();
  // A name of nothing but spaces counts as unnamed.
  const isNamed = useSetting('default_subject_label').trim() !== '';
  // Callers have to handle null with a wording of their own, as `Row` and `Tip` do.
  return (name: string) => (name === DEFAULT_SUBJECT && !isNamed ? null : labelOf(name));
}

/** Shows which subject leads the month, which one gains and which one fades. */
export function EvolutionPanel({ evolution }: { evolution: Evolution | null }) {
  const { t } = useTranslation();
  return (
    <Well>
      <View style={styles.line}>
        <Icon name="auto-fix" size={16} color="primary" />
        <Text variant="micro" color="primary">
          {t('stats.evolution.title')}
        </Text>
      </View>
      {evolution ? <Movements {...evolution} /> : <Caption>{t('stats.evolution.empty')}</Caption>}
    </Well>
  );
}

/**
 * The leading subject is taken from the month's rows, but the other two compare the two newest of
 * five weeks with the two oldest, so they can involve days before the month. `cooling.deltaHours`
 * is negative and is negated for display: -1.5 is shown as a loss of 1.5 hours.
 */
function Movements({ dominant, rising, cooling, tip }: Evolution) {
  const { t } = useTranslation();
  return (
    <>
      <Row
        caption={t('stats.evolution.dominant')}
        name={dominant.name}
        color="text"
        suffix={t('stats.evolution.dominantSuffix', {
          pct: dominant.sharePct,
          hours: formatFixed(dominant.hours, 1),
        })}
      />
      {rising && (
        <Row
          caption={t('stats.evolution.rising')}
          name={rising.name}
          color="success"
          icon="trending-up"
          suffix={t('stats.evolution.risingSuffix', { hours: formatFixed(rising.deltaHours, 1) })}
        />
      )}
      {cooling && (
        <Row
          caption={t('stats.evolution.cooling')}
          name={cooling.name}
          color="danger"
          icon="trending-down"
          suffix={t('stats.evolution.coolingSuffix', { hours: formatFixed(-cooling.deltaHours, 1) })}
        />
      )}
      <Tip tip={tip} />
    </>
  );
}

interface RowProps {
  caption: string;
  name: string;
  color: string;
  icon?: GlyphName;
  suffix: string;
}

/**
 * The caption grows and so pushes the rest to the end of the line. When space is short, the name
 * is cut off, while the caption and the suffix with the figures keep their full width.
 * `accessible` makes the row a single element for screen readers.
 */
function Row({ caption, name, color, icon, suffix }: RowProps) {
  const { t } = useTranslation();
  const ownName = useOwnName();
  return (
    <View accessible style={styles.line}>
      <Text variant="meta" color="textSecondary" style={styles.caption}>
        {caption}
      </Text>
      {icon && <Icon name={icon} size={14} color={color} />}
      <Text variant="buttonSm" color={color} numberOfLines={1} style={styles.shrink}>
        {ownName(name) ?? t('stats.evolution.general')}
      </Text>
      <Text variant="metaStrong" color={color} style={styles.whole}>
        {suffix}
      </Text>
    </View>
  );
}

function Tip({ tip }: { tip: EvolutionTip }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const ownName = useOwnName();
  // This replaces the name of an unnamed built-in subject. The tip on a heavy share needs a
  // different wording from the others.
  const unnamed = t(tip.kind === 'Heavy' ? 'stats.evolution.oneArea' : 'stats.evolution.yourStudies');
  // `OneSubject` and `Balanced` carry no name, so the `in` check picks the right form of the
  // union. The key is built from the kind, `Heavy` giving `stats.evolution.tipHeavy`, so a new
  // kind needs a translation under the matching key.
  return (
    <View style={[styles.tip, { borderColor: colors.accentTint }]}>
      <Icon name="lightbulb-on-outline" size={16} color="primary" />
      <Text variant="meta" color="textSecondary" style={styles.shrink}>
        {'name' in tip
          ? t(`stats.evolution.tip${tip.kind}`, { name: ownName(tip.name) ?? unnamed })
          : t(`stats.evolution.tip${tip.kind}`)}
      </Text>
    </View>
  );
}

/**
 * `minHeight` keeps lines with and without an icon equally high.
 */
const styles = StyleSheet.create({
  well: { gap: space.sm, padding: space.lg, borderRadius: radius.md, borderWidth: stroke.thin },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 20 },
  caption: { flexGrow: 1, flexShrink: 0 },
  whole: { flexShrink: 0 },
  shrink: { flexShrink: 1 },
  tip: {
    flexDirection: 'row',
    gap: space.sm,
    marginTop: space.xs,
    paddingTop: space.md,
    borderTopWidth: stroke.thin,
  },
});
