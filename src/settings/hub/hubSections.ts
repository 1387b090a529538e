/*
 * Lists the rows of the settings hub as constant data, grouped into account, preferences and
 * support sections. A row holds where it leads, its icon and the keys of its texts, not translated
 * text, so the texts can follow a change of language without rebuilding the list. The list is
 * built once, when the module loads, and two of the preferences rows depend on what the widget
 * bridge reports at that moment.
 */
import type { Href } from 'expo-router';
import type { PlainTextKey } from '@/core/i18n';
import { widgetBridge } from '@/modules/marlevo-widget';
import type { GlyphName } from '@/ui';

/** Used instead of a route by the row that shares the web app's address. */
export const WEB_APP = '#web';

export interface HubRow {
  /**
   * Must be compared with `WEB_APP` before it is given to the router, since '#web' is no route.
   */
  route: Href | typeof WEB_APP;
  icon: GlyphName;
  labelKey: PlainTextKey;
  /** A text's key, or the setting whose value the row shows. */
  subtitle: PlainTextKey | 'language' | 'reminder';
}

/**
 * Takes the fields by position to keep the table below compact; the parameter types still reject
 * an unknown key or icon.
 */
const row = (
  route: HubRow['route'],
  icon: GlyphName,
  labelKey: PlainTextKey,
  subtitle: HubRow['subtitle'],
): HubRow => ({
  route,
  icon,
  labelKey,
  subtitle,
});

/**
 * A conditional row evaluates to `false` when its feature is unavailable, and the filter at the
 * end of that section drops it. With both features unavailable, the preferences keep six rows.
 */
export const HUB_SECTIONS: readonly { titleKey: PlainTextKey; items: readonly HubRow[] }[] = [
  {
    titleKey: 'settings.hub.account',
    items: [
      row(
        '/settings/account',
        'account-circle-outline',
        'settings.hub.account',
        'settings.hub.accountSubtitle',
      ),
      row(WEB_APP, 'laptop', 'settings.hub.web', 'settings.hub.webSubtitle'),
    ],
  },
  {
    titleKey: 'settings.hub.preferences',
    items: [
      row('/settings/study', 'book-open-variant', 'settings.hub.study', 'settings.hub.studySubtitle'),
      row('/settings/appearance', 'palette', 'settings.hub.appearance', 'settings.hub.appearanceSubtitle'),
      row('/settings/language', 'translate', 'settings.language.title', 'language'),
      row('/settings/regional', 'earth', 'settings.hub.regional', 'settings.hub.regionalSubtitle'),
      row('/settings/notifications', 'bell-outline', 'settings.hub.notifications', 'reminder'),
      row('/focus-alarm', 'alarm', 'settings.hub.focusAlarm', 'settings.hub.focusAlarmSubtitle'),
      widgetBridge.appBlockerAvailable &&
        row(
          '/app-blocker',
          'shield-lock-outline',
          'settings.hub.appBlocker',
          'settings.hub.appBlockerSubtitle',
        ),
      widgetBridge.homeWidgetsAvailable &&
        row('/widgets', 'view-grid-plus-outline', 'settings.hub.widgets', 'settings.hub.widgetsSubtitle'),
    ].filter((item) => item !== false),
  },
  {
    titleKey: 'settings.hub.support',
    items: [
      row('/settings/backup', 'cloud-outline', 'settings.hub.backup', 'settings.hub.backupSubtitle'),
      row('/settings/about', 'information-outline', 'settings.hub.about', 'settings.hub.aboutSubtitle'),
    ],
  },
];
