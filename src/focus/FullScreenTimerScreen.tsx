import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'expo-status-bar';
import { type ReactNode, useEffect, useEffectEvent, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '@/core/i18n';
import { logger } from '@/core/logger';
import { clamp } from '@/core/numbers';
import { useTheme } from '@/core/theme';
import { space } from '@/core/tokens';
import { holderProps } from '@/platform/control';
import { keepAwake } from '@/platform/keepAwake';
import { colorWindow } from '@/platform/windowColor';
import { useWindowSize } from '@/platform/windowSize';
import { useSetting } from '@/timer/useSetting';
import { useStudyTimer } from '@/timer/useStudyTimer';
import { Pressable, RunningClock, useAnchor, useBack, useGoOn, WhileInFront } from '@/ui';
import { ClockStyleMenu } from './ClockStyleMenu';
import { FocusBar } from './FocusBar';
import { FocusGlow } from './FocusGlow';
import { QuoteLine, useQuoteHeight } from './QuoteLine';
import { useFocusControls } from './useFocusControls';
import { type FocusLook, useFocusLook } from './useFocusLook';

const KEEP_AWAKE_OWNER = 'fs-timer';

/** Shows only the run, in the chosen clock style. A tap shows the controls. Leaving never stops the run. */
export function FullScreenTimerScreen() {
  const { t } = useTranslation();
  const clockId = useId();
  const look = useFocusLook();
  const showsQuotes = useSetting('focus_quotes_enabled');
  const menu = useAnchor();
  const { shown, toggle, keep } = useFocusControls(menu.anchor !== undefined);
  if (!shown && menu.anchor) menu.close();
  const [barHeight, setBarHeight] = useState(0);
  const quoteHeight = useQuoteHeight();
  const leave = useLeaving();
  useAwakeScreen();
  return (
    <View style={[styles.screen, { backgroundColor: look.canvas }]}>
      <WhileInFront>
        <StatusBar hidden />
        <NavigationBar hidden={!shown} style={look.isDark ? 'light' : 'dark'} />
        <WindowColor canvas={look.canvas} />
      </WhileInFront>
      <FocusGlow color={look.accent} hidden={look.clock.noGlow} />
      <Pressable
        role="button"
        aria-label={t('home.moreOptions')}
        aria-expanded={shown}
        onPress={toggle}
        style={styles.tapLayer}
      >
        <Room top={shown ? barHeight : 0} bottom={showsQuotes ? quoteHeight : 0}>
          <Clock look={look} id={clockId} />
        </Room>
      </Pressable>
      <View {...holderProps(clockId)} />
      {shown && <FocusBar look={look} menu={menu} onUse={keep} onExit={leave} onHeight={setBarHeight} />}
      {showsQuotes && <QuoteLine color={look.dim} />}
      {menu.anchor && <ClockStyleMenu look={look} anchor={menu.anchor} onUse={keep} onClose={menu.close} />}
    </View>
  );
}

interface RoomProps {
  /** The heights that the controls and the quote take. */
  top: number;
  bottom: number;
  children: ReactNode;
}

/** Moves a clock face that would overlap the controls or the quote, and shrinks it if that is not enough. */
function Room({ top, bottom, children }: RoomProps) {
  const { height } = useWindowSize();
  const [faceHeight, setFaceHeight] = useState(0);
  const scale = Math.min(1, (height - top - bottom - space.md) / faceHeight);
  const spare = (height - scale * faceHeight) / 2;
  const transform = [{ translateY: clamp(0, top + space.md - spare, spare - bottom) }, { scale }];
  return (
    <Animated.View
      pointerEvents="none"
      onLayout={({ nativeEvent }) => setFaceHeight(nativeEvent.layout.height)}
      style={{ transform, transitionProperty: 'transform', transitionDuration: 250 }}
    >
      {children}
    </Animated.View>
  );
}

/** The one part of the screen that re-renders each second. */
function Clock({ look: { clock, accent }, id }: { look: FocusLook; id: string }) {
  const { colors } = useTheme();
  const { width, height } = useWindowSize();
  const time = useStudyTimer((state) => state.displayTime);
  // The long edge is always the width, because browsers and large tablets don't turn to landscape, and the
  // face must fit the width there too.
  const edges = { longEdge: width, shortEdge: Math.min(width, height) };
  return (
    <RunningClock nativeID={id} time={time} pointerEvents="none">
      <clock.Component time={time} accent={accent} colors={colors} {...edges} />
    </RunningClock>
  );
}

/** Leaves the page when the run ends, on Back or Escape, or when the returned function is called. */
function useLeaving() {
  const isRunning = useStudyTimer((state) => state.isRunning);
  const goOn = useGoOn();
  const leave = () => goOn();
  const leaveAtEnd = useEffectEvent(leave);
  useEffect(() => {
    if (!isRunning) leaveAtEnd();
  }, [isRunning]);
  useBack(leave);
  return leave;
}

const keepAwakeFailed = (error: unknown) => logger.error('[focus] failed to change keep awake:', error);

/** Keeps the screen on, even while another page is in front, because the student may soon be back. */
function useAwakeScreen() {
  useEffect(() => {
    keepAwake.activate(KEEP_AWAKE_OWNER).catch(keepAwakeFailed);
    return () => void keepAwake.deactivate(KEEP_AWAKE_OWNER).catch(keepAwakeFailed);
  }, []);
}

function WindowColor({ canvas }: { canvas: string }) {
  const { background } = useTheme().colors;
  useEffect(() => {
    colorWindow(canvas);
    return () => colorWindow(background);
  }, [canvas, background]);
  return null;
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  tapLayer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    cursor: 'auto',
    outlineOffset: -3,
  },
});
