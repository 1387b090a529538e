import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { layout } from '@/core/tokens';
import { Card, Fold, ListRow } from '@/ui';
import type { usePermission } from './usePermission';

interface PermissionCardProps {
  permission: ReturnType<typeof usePermission>;
  isNeeded?: boolean;
  /** What doesn't work without it, in place of the advice. */
  consequence?: string;
}

/** Stands on a page for as long as notifications are needed and refused, and asks for them. */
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
