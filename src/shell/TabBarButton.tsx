/*
 * Draws one button of the tab bar, with an icon above a label, and animates the switch between
 * selected and not selected. A single shared value, `progress`, runs from 0 to 1 and drives the
 * scale, both icons' opacity and the label's colour, so these can't get out of step. The navigator
 * supplies the selection through `aria-selected`.
 */
import type { BottomTabBarButtonProps } from 'expo-router/js-tabs';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '@/core/theme';
import { useText } from '@/core/tokens';
import { controlProps } from '@/platform/control';
import { useTextFit } from '@/platform/textFit';
import { type GlyphName, Icon, Pressable } from '@/ui';

const ICON_SIZE = 28;
/**
 * The selected icon is 28 * 1.12 = 31.36 wide, which still fits in the 32 that `iconBox` takes up
 * in the layout.
 */
const ACTIVE_SCALE = 1.12;
const SWITCH = { duration: 200, easing: Easing.bezier(0.4, 0, 0.2, 1) };

interface TabBarButtonProps extends BottomTabBarButtonProps {
  activeIcon: GlyphName;
  inactiveIcon: GlyphName;
  label: string;
}

export function TabBarButton(props: TabBarButtonProps) {
  // With its `href` the button would be a link, which a browser follows by loading the page again.
  const { activeIcon, inactiveIcon, label, style, ref: _ref, href: _href, ...rest } = props;
  const { colors } = useTheme();
  const text = useText();
  const fit = useTextFit(label, 0.8, text.tab.fontSize);
  // A missing `aria-selected` counts as not selected.
  const selected = rest['aria-selected'] ?? false;
  // Starts at its final value, so the tab that is open at first is drawn as selected at once,
  // without an animation.
  const progress = useSharedValue(selected ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(selected ? 1 : 0, SWITCH));
  }, [selected, progress]);

  // Halfway, at 0.5, the scale is 1 + 0.12 * 0.5 = 1.06, and both icons have an opacity of 0.5. A
  // transform doesn't change the layout, so the label stays in place while the icon grows.
  const scale = useAnimatedStyle(() => ({ transform: [{ scale: 1 + (ACTIVE_SCALE - 1) * progress.get() }] }));
  const inactive = useAnimatedStyle(() => ({ opacity: 1 - progress.get() }));
  const active = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const tint = useAnimatedStyle(() => ({
    color: interpolateColor(progress.get(), [0, 1], [colors.textSecondary, colors.primary]),
  }));

  // The content given here replaces the `children` that the navigator passes in its props.
  // `styles.button` comes after the navigator's `style`, so its padding and alignment win.
  return (
    <Pressable {...controlProps(rest)} style={[style, styles.button]}>
      <View style={styles.column}>
        <Animated.View style={[styles.iconBox, scale]}>
          <Animated.View style={inactive}>
            <Icon name={inactiveIcon} size={ICON_SIZE} color="textSecondary" />
          </Animated.View>
          <Animated.View style={[styles.over, active]}>
            <Icon name={activeIcon} size={ICON_SIZE} color="primary" />
          </Animated.View>
        </Animated.View>
        <Animated.Text
          allowFontScaling={false}
          numberOfLines={1}
          {...fit}
          style={[text.tab, fit.style, styles.label, tint]}
        >
          {label}
        </Animated.Text>
      </View>
    </Pressable>
  );
}

/**
 * `over` lays the active icon exactly on the inactive one, so that one fades into the other. The
 * inactive icon alone stays in the normal flow.
 */
const styles = StyleSheet.create({
  button: { justifyContent: 'center', padding: 0 },
  column: { alignSelf: 'stretch', alignItems: 'center', paddingHorizontal: 2 },
  iconBox: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  label: { maxWidth: '100%', marginTop: 2 },
});
