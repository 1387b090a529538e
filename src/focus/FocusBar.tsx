/*
 * Lays out the run's summary and the controls, and fades them in and out. The bar keeps no state:
 * the pause comes from the study timer, the quotes switch from the settings, and the open menu
 * from the parent's anchor. It reports back through callbacks, with `onUse` asking to stay on the
 * screen and `onHeight` letting the parent move the clock out of the way.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withAlpha } from '@/core/color';
import { useTranslation } from '@/core/i18n';
import { radius, stroke } from '@/core/tokens';
import { useWindowSize } from '@/platform/windowSize';
import { useSave } from '@/timer/saving';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import {
  FadeInView,
  FitText,
  type GlyphName,
  Icon,
  Touchable,
  type TouchableProps,
  type useAnchor,
} from '@/ui';
import { RunSummary } from './RunSummary';
import type { FocusLook } from './useFocusLook';
import { useSidePadding } from './useSidePadding';

const FADE_MS = 180;

interface FocusBarProps {
  look: FocusLook;
  /**
   * Owned by the parent, which also renders the menu and closes it when the bar is hidden.
   */
  menu: ReturnType<typeof useAnchor>;
  /** Called after a press or a move of the keyboard focus that should keep the bar on the screen. */
  onUse: () => void;
  onExit: () => void;
  /**
   * Gets the whole height, including the padding for the top inset, after each change of layout.
   */
  onHeight: (height: number) => void;
}

/** The run's summary and the controls, along the top edge. */
export function FocusBar({ look, menu, onUse, onExit, onHeight }: FocusBarProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // Asks for 5% of the window's width, but at least 24: a width of 400 gives 24, and 900 gives 45.
  const sides = useSidePadding(Math.max(24, 0.05 * useWindowSize().width));
  const isPaused = useStudyTimer((state) => state.isPaused);
  // Picks the action that fits the present state, so one button resumes a paused run and pauses a
  // running one.
  const togglePause = useStudyTimer((state) => (state.isPaused ? state.resumeTimer : state.pauseTimer));
  const { trigger, anchor, open } = menu;
  const isMenuOpen = anchor !== undefined;
  // The outer view is measured and fades out on removal, while the inner one fades in. Both are
  // `box-none`, so that a tap between the controls reaches the screen's tap layer below.
  return (
    <Animated.View
      pointerEvents="box-none"
      exiting={FadeOut.duration(FADE_MS)}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={{ paddingTop: top + 10 }}
    >
      <FadeInView pointerEvents="box-none" duration={FADE_MS} style={[styles.bar, sides]}>
        <RunSummary look={look} />
        <View onFocus={onUse} style={styles.controls}>
          <QuotesChip look={look} onUse={onUse} />
          <Circle
            look={look}
            icon={isPaused ? 'play' : 'pause'}
            lit={isPaused}
            aria-label={t(isPaused ? 'focus.resumeSession' : 'focus.pauseSession')}
            haptic="light"
            onPress={() => void togglePause()}
          />
          <Circle
            ref={trigger}
            look={look}
            icon="palette-outline"
            iconSize={22}
            lit={isMenuOpen}
            aria-label={t('focus.clockStyle')}
            aria-expanded={isMenuOpen}
            onPress={() => {
              // Reported before the menu opens, because the parent closes the menu once the
              // controls are hidden.
              onUse();
              open();
            }}
          />
          <Circle look={look} icon="fullscreen-exit" aria-label={t('misc.close')} onPress={onExit} />
        </View>
      </FadeInView>
    </Animated.View>
  );
}

/**
 * A switch for the quotes setting. A press saves the opposite of the value last read, and the chip
 * changes its look when `useSetting` returns the new one.
 */
function QuotesChip({ look, onUse }: Pick<FocusBarProps, 'look' | 'onUse'>) {
  const { t } = useTranslation();
  const isOn = useSetting('focus_quotes_enabled');
  const save = useSave();
  const color = isOn ? look.ink : look.dim;
  const surface = isOn
    ? { backgroundColor: withAlpha(look.accent, 0.18), borderColor: look.ink }
    : { backgroundColor: look.chip, borderColor: look.line };
  return (
    <Touchable
      role="switch"
      aria-checked={isOn}
      aria-label={t('focus.showQuotes')}
      haptic="selection"
      hitSlop={10}
      onPress={() => {
        onUse();
        void save({ focus_quotes_enabled: !isOn });
      }}
      style={[styles.control, styles.chip, surface]}
    >
      <Icon name={isOn ? 'check-circle' : 'circle-outline'} size={14} color={color} />
      <FitText variant="buttonSm" color={color} minScale={0.75} allowFontScaling={false} style={styles.label}>
        {t('focus.quotes')}
      </FitText>
    </Touchable>
  );
}

interface CircleProps extends TouchableProps {
  look: FocusLook;
  icon: GlyphName;
  iconSize?: number;
  lit?: boolean;
}

/**
 * `button` is spread after the defaults, so a caller can replace them, as the pause button does
 * with its "light" haptic. The style comes last, so one passed in has no effect. The `ref` that
 * ties the menu's anchor to its button travels in `button` too.
 */
const Circle = ({ look, icon, iconSize, lit, ...button }: CircleProps) => (
  <Touchable
    haptic="selection"
    hitSlop={12}
    {...button}
    style={[styles.control, styles.circle, { borderColor: lit ? look.ink : look.line }]}
  >
    <Icon name={icon} size={iconSize} color={lit ? look.ink : look.dim} />
  </Touchable>
);

/**
 * `wrap-reverse` puts a second line above the first, which lifts the controls over the summary. It
 * also flips the cross axis, so `flex-end` lines the items up along the top.
 */
const styles = StyleSheet.create({
  // In a narrow window the controls get a line of their own, above the summary.
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap-reverse',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    gap: 10,
  },
  // The controls shrink too: if only the summary could grow and shrink, Android would ignore its `flexBasis`.
  controls: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
  },
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    borderWidth: stroke.thin,
  },
  chip: { flexShrink: 1, gap: 6, paddingHorizontal: 14, paddingVertical: 8 },
  label: { flexShrink: 1 },
  circle: { width: 44, height: 44 },
});
