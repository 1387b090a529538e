import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { layout } from '@/core/tokens';
import { Card, Fold, ListRow } from '@/ui';
import type { usePermission } from './usePermission';

interface PermissionCardProps {
  permission: ReturnType<typeof usePermission>;
  isNeeded?: boolean;
  /** Says what doesn't work without the permission. Shown instead of the advice. */
  consequence?: string;
}

/** Shows on a page while notifications are needed but not allowed. A press asks for the permission. */
export function PermissionCard({ permission, isNeeded = true, consequence }: PermissionCardProps) {
  const { t } = useTranslation();
  const { isMissing, isBlocked, askFromCard } = permission;
  const advice = askFromCard ? (isBlocked ? 'Blocked' : 'Askable') : 'Browser';
  const open = isNeeded && isMissing;
  return (
    <Fold open={open} duration={open ? 180 : 150}>
      <Card tone="warning" padding="rows" style={styles.card}>
        <ListRow
          icon="bell-off-outline"
          iconBare
          iconColor="warning"
          titleStrong
          title={t('settings.notifications.permissionCardTitle')}
          subtitle={consequence ?? t(`settings.notifications.permissionCard${advice}`)}
          minHeight={64}
          onPress={askFromCard}
        />
      </Card>
    </Fold>
  );
}

const styles = StyleSheet.create({ card: { marginBottom: layout.groupGap } });
