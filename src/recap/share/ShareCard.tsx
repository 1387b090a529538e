/*
 * Draws the share card in layers: a base gradient, then soft glows, then the content within a
 * hairline border. All parts read the same `ShareCardData`, whose theme supplies the colours and
 * the style, poster or glass. Cards with extra figures use a compact layout, since the added rows
 * must fit into the same height. Sizes are fixed numbers for a card of 320 by 480, so a larger
 * picture is made by scaling the whole card.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { AppLogo, Icon, LOGO_OPTICAL_LIFT } from '@/ui';
import { formatFixed } from '@/utils/format';
import { type Glow, Glows } from '../Glows';
import { CardBars } from './CardBars';
import { CardStats } from './CardStats';
import { CardText } from './CardText';
import type { ShareCardData } from './cardFigures';
import { baseGradient, type ShareTheme } from './themes';

/**
 * Width and height have the ratio 2:3, like the exported picture of 1440 by 2160, which is 4.5
 * times as large each way. If one changes alone, the card no longer fills that picture exactly.
 * The label widths in `CardStats` also depend on this width.
 */
export const SHARE_CARD_WIDTH = 320;
export const SHARE_CARD_HEIGHT = 480;

/**
 * Shared by the card and its content, so the hairline follows the card's rounded edge.
 */
const CORNER = 28;
const LOGO = 18;

/**
 * `compact` takes precedence over the style's own sizes.
 */
const HERO_SIZES = {
  compact: { size: 52, lineHeight: 58, suffix: 24 },
  poster: { size: 72, lineHeight: 80, suffix: 28 },
  glass: { size: 64, lineHeight: 72, suffix: 28 },
};

/**
 * `x` and `y` are shares of the card's width and height, while `radius` is in the card's units.
 * `glass` and `poster` are the opacity at the centre for that style. The first glow, for example,
 * is centred at 294.4, 28.8.
 */
const GLOWS = [
  { color: 'glowA', x: 0.92, y: 0.06, radius: 230, glass: 0.6, poster: 0.3 },
  { color: 'glowB', x: 0.05, y: 0.9, radius: 180, glass: 0.3, poster: 0.18 },
  { color: 'glowC', x: 0.22, y: 0.3, radius: 140, glass: 0.2, poster: 0.1 },
] as const;

/**
 * Looks up the opacity by the theme's style, so a new style needs a value in each glow. Each glow
 * fades to nothing at its radius.
 */
const glowsOf = (theme: ShareTheme) =>
  GLOWS.map(
    (glow): Glow => ({
      x: glow.x * SHARE_CARD_WIDTH,
      y: glow.y * SHARE_CARD_HEIGHT,
      radius: glow.radius,
      color: theme[glow.color],
      stops: [
        [0, glow[theme.style]],
        [1, 0],
      ],
    }),
  );

/** A week, month or year of study as a picture of fixed size. */
export function ShareCard({ data }: { data: ShareCardData }) {
  const { theme } = data;
  // False for missing and for empty extras. With four extras and the days known there are seven
  // figures, so three rows instead of one; the smaller hero and lower bars make room for them.
  const isCompact = Boolean(data.extras?.length);
  // The order of the children is the order of drawing, so the content must come last. The plain
  // background colour lies beneath the gradient.
  return (
    <View style={[styles.card, { backgroundColor: theme.base[0] }]}>
      <LinearGradient {...baseGradient(theme)} style={StyleSheet.absoluteFill} />
      <Glows width={SHARE_CARD_WIDTH} height={SHARE_CARD_HEIGHT} glows={glowsOf(theme)} />
      <View style={[styles.content, { borderColor: theme.hairline }]}>
        <Header data={data} />
        <Hero data={data} sizes={HERO_SIZES[isCompact ? 'compact' : theme.style]} />
        <CardStats data={data} />
        <CardBars data={data} height={isCompact ? 112 : 124} />
        <View
          style={[
            styles.footer,
            theme.style === 'glass' && { borderTopWidth: 1, borderColor: theme.hairline },
          ]}
        >
          <AppLogo size={LOGO} color={theme.ink} style={styles.logo} />
          <CardText size={15} line={19} color={theme.ink} style={styles.name}>
            Marlevo
          </CardText>
        </View>
      </View>
    </View>
  );
}

/**
 * Only a null level hides the pill; level 0 is shown. The period label takes the remaining width,
 * which pushes the pill to the end.
 */
function Header({ data: { theme, periodLabel, level } }: { data: ShareCardData }) {
  const { t } = useTranslation();
  const pill = { backgroundColor: withAlpha(theme.accent, 0.28), borderColor: withAlpha(theme.accent, 0.5) };
  return (
    <View style={styles.header}>
      <CardText size={11} line={14} spacing={1.4} color={theme.inkDim} capitals style={styles.fill}>
        {periodLabel}
      </CardText>
      {level !== null && (
        <View style={[styles.pill, pill]}>
          <CardText size={11} line={14} color={theme.ink}>
            {t('wrapped.card.level', { level })}
          </CardText>
        </View>
      )}
    </View>
  );
}

function Hero({
  data: { theme, hours, headline },
  sizes,
}: {
  data: ShareCardData;
  /**
   * The three entries of `HERO_SIZES` have the same shape, so the type of one serves for all.
   */
  sizes: typeof HERO_SIZES.glass;
}) {
  const { t } = useTranslation();
  const { size, lineHeight, suffix } = sizes;
  // `accessible` makes the number and its unit one element for screen readers. `CardText` applies
  // `style` last, so the number's line height here replaces the one that grows with the script. A
  // missing or empty headline leaves out the whole trend row.
  return (
    <View>
      <View accessible style={styles.hours}>
        <CardText size={size} line={lineHeight} color={theme.ink} style={{ lineHeight, letterSpacing: -1.5 }}>
          {formatFixed(hours, 1)}
        </CardText>
        <CardText
          size={suffix}
          line={suffix + 6}
          color={theme.style === 'poster' ? theme.inkDim : theme.accent}
        >
          {t('time.hourSuffix')}
        </CardText>
      </View>
      <CardText size={14} line={18} face="semibold" color={theme.inkDim} style={styles.studied}>
        {t('wrapped.card.hoursStudied')}
      </CardText>
      {headline ? (
        <View style={styles.trend}>
          <Icon name="trending-up" size={14} color={theme.accent} />
          <CardText size={12} line={18} face="bold" color={theme.ink} shrinkTo={0.8} style={styles.fill}>
            {headline}
          </CardText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * `space-between` spreads spare height between the sections, and `gap` keeps at least 4 between
 * them. The card's `overflow` cuts off glows that reach past its edges. The logo is raised by a
 * share of its size, so the shift stays in proportion if `LOGO` changes.
 */
const styles = StyleSheet.create({
  card: { width: SHARE_CARD_WIDTH, height: SHARE_CARD_HEIGHT, borderRadius: CORNER, overflow: 'hidden' },
  content: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 4,
    padding: 20,
    borderRadius: CORNER,
    borderWidth: 1,
  },
  fill: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  pill: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, borderWidth: 1 },
  hours: { flexDirection: 'row', alignItems: 'baseline', gap: 2 },
  studied: { marginTop: 2 },
  trend: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 4 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 7, paddingTop: 12 },
  logo: { transform: [{ translateY: -LOGO * LOGO_OPTICAL_LIFT }] },
  name: { letterSpacing: 0.3 },
});
