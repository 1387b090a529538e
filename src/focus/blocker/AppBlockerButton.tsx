/*
 * Shows a header pill with the number of blocked apps, or an invitation when that number is zero.
 * The count is a copy of native state, so it is read again when the screen gains focus and when
 * the app becomes active, for instance after a visit to the system settings.
 */
import { useFocusEffect } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from '@/core/i18n';
import { widgetBridge } from '@/modules/marlevo-widget';
import { appState } from '@/platform/appState';
import { useWindowSize } from '@/platform/windowSize';
import { Icon } from '@/ui';
import { HeaderPill, type PillLook, pillIconSize } from '../HeaderPill';

interface AppBlockerButtonProps extends PillLook {
  top: number;
  start: number;
  onPress: () => void;
}

/**
 * Chosen apps count as blocked when both the user's switch and the system service are on. With
 * three apps and the service off, the result is 0.
 */
function blockedCount(): number {
  const { enabled, serviceEnabled, apps } = widgetBridge.getAppBlockerState();
  return enabled && serviceEnabled ? apps.length : 0;
}

/** Shows how many apps are blocked, or offers to block some. */
export function AppBlockerButton({ top, start, onPress, ...look }: AppBlockerButtonProps) {
  const { t } = useTranslation();
  const { width } = useWindowSize();
  const [count, setCount] = useState(blockedCount);
  useFocusEffect(() => setCount(blockedCount()));
  // The arrow function hands the result of subscribing back to React as the effect's cleanup.
  useEffect(() => appState.subscribe((state) => state === 'active' && setCount(blockedCount())), []);
  const blocks = count > 0;
  return (
    <HeaderPill
      {...look}
      place={{ top, start }}
      maxWidth={Math.round(width * 0.4)}
      icon={
        <Icon
          name={blocks ? 'shield-lock' : 'shield-outline'}
          size={pillIconSize(look.size)}
          color={look.color}
        />
      }
      label={blocks ? t('home.appBlocker.blocked', { count }) : t('home.appBlocker.block')}
      accessibilityLabel={
        blocks ? t('home.appBlocker.blockedA11y', { count }) : t('home.appBlocker.setUpA11y')
      }
      onPress={onPress}
    />
  );
}
