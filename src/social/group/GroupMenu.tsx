import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type PlainTextKey, useTranslation } from '@/core/i18n';
import { useTheme } from '@/core/theme';
import { radius, shadow, space, stroke } from '@/core/tokens';
import { useContentPadding } from '@/core/useScreenMetrics';
import type { GroupSummary } from '@/groups/records';
import { canManage } from '@/groups/rules';
import {
  Divider,
  type GlyphName,
  ListRow,
  NAV_HEADER_HEIGHT,
  OverlayPortal,
  useBack,
  useOverlayFade,
} from '@/ui';
import { openEditGroup } from '../common/links';
import { CodeText } from './InviteCard';
import { copyCode } from './invites';
import type { Confirmation } from './useGroupActions';

const FADE_MS = 150;
/** What an item opens waits until the menu has gone. */
const ACT_AFTER_MS = 220;

interface GroupMenuProps {
  group: GroupSummary;
  onClose: () => void;
  onAbout: () => void;
  onAsk: (confirmation: Confirmation) => void;
}

/** The management of a public group, which has no members tab. */
export const GroupMenu = (props: GroupMenuProps) => (
  <OverlayPortal level="dialog" fadeMs={FADE_MS}>
    <Menu {...props} />
  </OverlayPortal>
);

function Menu({ group, onClose, onAbout, onAsk }: GroupMenuProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  const { paddingHorizontal } = useContentPadding();
  const fade = useOverlayFade(FADE_MS);
  useBack(onClose);
  const isOwner = group.role === 'owner';

  const item = (icon: GlyphName, label: PlainTextKey, action: () => void, destructive = false) => (
    <ListRow
      dense
      iconBare
      icon={icon}
      iconColor="primary"
      title={t(label)}
      destructive={destructive}
      trailing={null}
      haptic="selection"
      onPress={() => {
        onClose();
        setTimeout(action, ACT_AFTER_MS);
      }}
    />
  );
  const divider = <Divider inset="full" onElevated spacing={space.xs} thickness={stroke.thin} />;

  return (
    <Animated.View style={[StyleSheet.absoluteFill, fade]}>
      <Pressable
        role="button"
        tabIndex={-1}
        aria-label={t('misc.closeMenu')}
        onPress={onClose}
        style={[StyleSheet.absoluteFill, { backgroundColor: colors.overlay }]}
      />
      <View
        style={[
          styles.card,
          shadow.overlay,
          {
            top: top + NAV_HEADER_HEIGHT + space.xs,
            end: paddingHorizontal,
            backgroundColor: colors.elevated,
            borderColor: colors.border,
          },
        ]}
      >
        <View style={styles.code}>
          <CodeText code={group.inviteCode} />
        </View>
        {item('content-copy', 'social.group.copyCode', () => copyCode(group.inviteCode))}
        {divider}
        {item('information-outline', 'social.group.about', onAbout)}
        {canManage(group.role) && item('pencil-outline', 'social.group.edit', () => openEditGroup(group.id))}
        {isOwner && item('refresh', 'social.group.inviteReset', () => onAsk({ kind: 'reset' }))}
        {divider}
        {item('logout', 'social.group.leave', () => onAsk({ kind: 'leave' }))}
        {isOwner && item('delete-outline', 'social.group.delete', () => onAsk({ kind: 'delete' }), true)}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    minWidth: 220,
    paddingVertical: space.xs,
    borderRadius: radius.card,
    borderWidth: stroke.thin,
    overflow: 'hidden',
  },
  code: { paddingHorizontal: space.lg, paddingVertical: space.sm },
});
