/*
 * Offers a row of emojis next to the selected message and passes the tapped one to
 * `visit.toggleReaction`. A selection first triggers a measurement of `root`, and the bar appears
 * once that area is known, because its position is worked out from the message's rectangle and the
 * area together. It then zooms in and takes the focus. Clearing the selection removes the layer,
 * which fades out.
 */
import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import Animated, { FadeOut, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { LTR, rtlSign } from '@/core/direction';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, shadow, stroke } from '@/core/tokens';
import { Emoji } from '@/groups/Avatar';
import { borrowFocus } from '@/platform/control';
import { Pressable, Touchable } from '@/ui';
import { reactionOf } from '../records';
import { REACTIONS } from '../rules';
import type { Rect } from '../screen/state';
import { useScreenState, useView, type Visit } from '../screen/visit';
import { BAR, placeBar } from './placement';

/** The emoji bar at the selected message. Its layer fills `root`, so that a tap next to the bar closes it. */
export function ReactionBar({ visit, root }: { visit: Visit; root: RefObject<View | null> }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const selection = useScreenState(visit, (state) => state.selection);
  const meId = useView(visit, (view) => view.me?.profileId ?? '');
  // Stays set after the bar closes, so a later selection can show the bar at once with the last
  // area until the new measurement arrives.
  const [area, setArea] = useState<Rect>();
  const scale = useSharedValue(0);
  const zoom = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  // Measures again at each selection, since `root` may have moved or changed size in between.
  // Without a selection the scale drops straight to 0, so the next zoom starts from nothing. Going
  // directly from one message to another leaves it at 1.
  useLayoutEffect(() => {
    scale.set(selection ? withTiming(1, { duration: 160 }) : 0);
    if (selection) root.current?.measureInWindow((x, y, width, height) => setArea({ x, y, width, height }));
  }, [selection, root, scale]);
  const firstEmoji = useRef<View>(null);
  const isShown = selection !== undefined && area !== undefined;
  // Waits for `isShown`, because the ref is empty until the bar is rendered. What `borrowFocus`
  // returns becomes the effect's cleanup, which runs when the bar goes away.
  useEffect(() => (isShown ? borrowFocus(firstEmoji.current) : undefined), [isShown]);
  // This return has to stay below the hooks, which must run in the same order at each render.
  if (!isShown) return null;

  const { m, rect } = selection;
  const current = reactionOf(m.reactions, meId);
  // `>` binds tighter than `===`, so this compares "is my own message" with "the sign is
  // positive". With a sign of 1, own messages give true and others false; with -1 it is the
  // reverse.
  const standsRight = (m.sender === meId) === rtlSign() > 0;
  const look = { backgroundColor: colors.elevated, borderColor: colors.border };
  // The closing area comes before the bar, so the bar lies on top and receives its own taps.
  // `zoom` stands last in the bar's styles, so its transform would replace one set by an earlier
  // style.
  return (
    <Animated.View exiting={FadeOut.duration(100)} style={[LTR, styles.layer]}>
      <Pressable
        role="button"
        aria-label={t('misc.close')}
        tabIndex={-1}
        onPress={visit.clearSelection}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View
        role="menu"
        style={[styles.bar, shadow.overlay, look, placeBar(rect, area, standsRight), zoom]}
      >
        {REACTIONS.map((emoji) => (
          <Touchable
            key={emoji}
            ref={emoji === REACTIONS[0] ? firstEmoji : undefined}
            role="menuitem"
            aria-label={t('chat.a11y.react', { emoji })}
            aria-selected={emoji === current}
            dim={1}
            onPress={() => visit.toggleReaction(m, emoji)}
            style={[styles.emoji, emoji === current && { backgroundColor: colors.accentTint }]}
            pressedStyle={{ backgroundColor: colors.surfaceAlt, transform: [{ scale: 1.15 }] }}
          >
            <Emoji emoji={emoji} size={24} />
          </Touchable>
        ))}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * An emoji is 40 wide but may shrink, so the row still fits a bar that is narrower than all its
 * buttons together.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  bar: {
    ...BAR,
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: radius.pill,
    borderWidth: stroke.thin,
  },
  emoji: {
    width: 40,
    height: 40,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
});
