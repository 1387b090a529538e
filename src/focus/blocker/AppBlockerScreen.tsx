/*
 * Lays out the app blocker's settings: its switches, rows for missing permissions, the count of
 * blocked attempts and the list of apps. State and actions come from a single hook, and the screen
 * derives what to show from them. A row for a missing permission opens the disclosure dialog,
 * whose continue button leads on to the settings. Where the blocker isn't available, a tip
 * replaces all of this.
 */
import { ScrollView, View } from 'react-native';
import { useTranslation } from '@/core/i18n';
import { useContentPadding } from '@/core/useScreenMetrics';
import { widgetBridge } from '@/modules/marlevo-widget';
import { AppSwitch, Divider, KeyboardLift, ListRow, SettingsRow, SettingsSection, TipCard } from '@/ui';
import { AppBlockerDisclosureModal } from './AppBlockerDisclosureModal';
import { AppList } from './AppList';
import { ToggleHint } from './ToggleHint';
import { useAppBlocker } from './useAppBlocker';

export function AppBlockerScreen() {
  const { t } = useTranslation();
  const padding = useContentPadding();
  const control = useAppBlocker();
  const { blocker } = control;
  // This return comes after the hooks, so they run in the same order whether or not the blocker is
  // available.
  if (!widgetBridge.appBlockerAvailable) {
    return (
      <View style={[padding, { paddingTop: 0 }]}>
        <TipCard icon="shield-off-outline">{t('settings.appBlocker.unavailable')}</TipCard>
      </View>
    );
  }
  // The user's wish and the system's permission are stored apart, and blocking needs both. If
  // enabled is true but the service is off, the switch shows off, and both the hint and the
  // permission row appear. The notification switch below follows the same pattern with its own
  // pair of flags, and is offered only while blocking is active.
  const isActive = blocker.enabled && blocker.serviceEnabled;
  return (
    <ScrollView
      contentContainerStyle={padding}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      <KeyboardLift>
        <SettingsSection first title={t('settings.appBlocker.section')} variant="rows">
          <SwitchRow
            name="blockDuringFocus"
            hint={t('settings.appBlocker.switchHint')}
            value={isActive}
            onChange={control.setEnabled}
          />
          {!isActive && <ToggleHint />}
          {blocker.enabled && !blocker.serviceEnabled && (
            <PermissionOffRow
              advice={t('settings.appBlocker.permissionOffSubtitle')}
              onPress={() => control.disclose('accessibility')}
            />
          )}
          {isActive && widgetBridge.notificationHoldAvailable && (
            <>
              <Divider />
              <SwitchRow
                name="holdNotifications"
                hint={t('settings.appBlocker.holdNotificationsHint')}
                value={blocker.silenceNotifications && blocker.notificationAccessEnabled}
                onChange={control.setHolding}
              />
              {blocker.silenceNotifications && !blocker.notificationAccessEnabled && (
                <PermissionOffRow
                  advice={t('settings.appBlocker.notificationAccessOffSubtitle')}
                  onPress={() => control.disclose('notifications')}
                />
              )}
            </>
          )}
          {blocker.attempts > 0 && (
            <>
              <Divider />
              <SettingsRow
                icon="shield-check-outline"
                label={t('settings.appBlocker.blocked', { count: blocker.attempts })}
                sublabel={t('settings.appBlocker.blockedSubtitle')}
              />
            </>
          )}
        </SettingsSection>
        <AppList blocked={blocker.apps} onToggle={control.toggleApp} />
        <TipCard icon="shield-lock-outline">{t('settings.appBlocker.tip')}</TipCard>
        <AppBlockerDisclosureModal
          kind={control.disclosure}
          visible={control.disclosing}
          onContinue={control.continueToSettings}
          onDismiss={control.dismissDisclosure}
        />
      </KeyboardLift>
    </ScrollView>
  );
}

interface SwitchRowProps {
  /**
   * The name is part of two translation keys, so a new switch needs a title under its name and a
   * second text under the name followed by Subtitle.
   */
  name: 'blockDuringFocus' | 'holdNotifications';
  hint: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

/**
 * The title doubles as the switch's accessibility label, while the hint is passed to the switch
 * and isn't displayed by this row.
 */
function SwitchRow({ name, hint, value, onChange }: SwitchRowProps) {
  const { t } = useTranslation();
  const title = t(`settings.appBlocker.${name}`);
  return (
    <ListRow
      title={title}
      subtitle={t(`settings.appBlocker.${name}Subtitle`)}
      minHeight={64}
      trailing={
        <AppSwitch
          value={value}
          onValueChange={onChange}
          accessibilityLabel={title}
          accessibilityHint={hint}
        />
      }
    />
  );
}

/**
 * Brings its own divider, so a caller can add or drop the warning without leaving a stray line.
 * The label is the same for both permissions, and the advice tells them apart.
 */
function PermissionOffRow({ advice, onPress }: { advice: string; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <>
      <Divider />
      <SettingsRow
        icon="alert-circle-outline"
        tint="warning"
        label={t('settings.appBlocker.permissionOff')}
        sublabel={advice}
        onPress={onPress}
      />
    </>
  );
}
