/*
 * Shows grouped actions in a panel over the home tab and runs the chosen one after the panel has
 * left. OverflowMenu only decides whether the overlay exists; MenuLayer, inside the portal, holds
 * the hooks and the layout, so they are active only while it is mounted. The parent owns
 * `visible`, and the backdrop, the back action and each entry ask it to close through `onClose`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, shadow, stroke } from '@/core/tokens';
import {
  Backdrop,
  DialogFrame,
  Divider,
  type GlyphName,
  ListRow,
  OverlayPortal,
  useBack,
  useOverlayFade,
} from '@/ui';
import { useHomeMetrics } from '../useHomeMetrics';

/**
 * Used by both the portal and the layer's own fade, which have to take equally long. LEAVE_MS must
 * stay above it: 220 leaves 70 ms after the fade.
 */
const FADE_MS = 150;
/** An entry's action starts after this time, when the menu has disappeared. */
const LEAVE_MS = 220;

/**
 * The icon is also the row's React key, so two entries of one group can't share an icon.
 */
export interface MenuEntry {
  readonly icon: GlyphName;
  readonly label: string;
  readonly run: () => void;
}

interface OverflowMenuProps {
  visible: boolean;
  onClose: () => void;
  /**
   * A divider is drawn before each group but the first, even if the group is empty, so callers
   * should leave out empty groups.
   */
  groups: readonly (readonly MenuEntry[])[];
}

/** A menu below the header, with everything that doesn't fit on the home tab. */
export const OverflowMenu = ({ visible, ...rest }: OverflowMenuProps) =>
  visible && (
    <OverlayPortal level="dialog" fadeMs={FADE_MS}>
      <MenuLayer {...rest} />
    </OverlayPortal>
  );

function MenuLayer({ onClose, groups }: Omit<OverflowMenuProps, 'visible'>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // `menuTop` puts the panel just below the header, and `bodyBottom` keeps it off the lower edge.
  // The panel may shrink between them, and its list then scrolls.
  const { menuTop, gutter, bodyBottom } = useHomeMetrics();
  const fade = useOverlayFade(FADE_MS);
  useBack(onClose);
  return (
    <Animated.View style={[styles.fill, fade]}>
      <Backdrop onPress={onClose} />
      <View
        pointerEvents="box-none"
        style={[styles.column, { paddingTop: menuTop, paddingHorizontal: gutter, paddingBottom: bodyBottom }]}
      >
        <DialogFrame
          label={t('home.moreOptions')}
          style={[styles.panel, { backgroundColor: colors.elevated, borderColor: colors.border }]}
        >
          <ScrollView style={styles.entries} showsVerticalScrollIndicator={false} bounces={false}>
            {groups.map((entries, group) => (
              <View key={group}>
                {group > 0 && <Divider inset="full" />}
                {entries.map(({ icon, label, run }) => (
                  <ListRow
                    key={icon}
                    dense
                    icon={icon}
                    iconBare
                    title={label}
                    titleLines={2}
                    trailing={null}
                    haptic="selection"
                    onPress={() => {
                      // Closing comes first so that the menu's overlay is gone before the action
                      // opens a screen or dialog. The timer isn't tied to this component, so it
                      // still fires after the menu has unmounted.
                      onClose();
                      setTimeout(run, LEAVE_MS);
                    }}
                  />
                ))}
              </View>
            ))}
          </ScrollView>
        </DialogFrame>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { flexShrink: 1, alignItems: 'flex-end' },
  // Without this, the list would take all the available height on a phone.
  entries: { flexGrow: 0 },
  panel: {
    flexShrink: 1,
    minWidth: 248,
    maxWidth: '100%',
    overflow: 'hidden',
    borderRadius: radius.card,
    borderWidth: stroke.thin,
    ...shadow.overlay,
  },
});
