import { AnalyticsEvents, track } from '@/core/analytics';
import { STORE_URL, SUPPORT_EMAIL } from '@/core/config';
import { t } from '@/core/i18n';
import { logger } from '@/core/logger';
import { buildValues } from '@/platform/buildValues';
import { openUrl, shareText } from '@/platform/open';
import { showAlert } from '@/ui/overlays/alert';
import { CURRENT_VERSION } from '@/utils/version';

export interface ShareStats {
  readonly hours?: number;
  /** The minutes beyond the full hours. */
  readonly minutes?: number;
  readonly streak?: number;
}

export interface FeedbackOptions {
  /** 1 to 5 stars. */
  readonly rating?: number;
  readonly message?: string;
}

/** Returns the link to the app's web page in the store. The referrer says which part of the app made it. */
const storeUrl = (source: string) =>
  `${STORE_URL}${STORE_URL.includes('?') ? '&' : '?'}referrer=utm_source%3D${encodeURIComponent(source)}`;

/** Opens the app's page in the store app or, without one, on the web. */
export async function openStoreListing(source = 'rate'): Promise<void> {
  try {
    await openUrl(`market://details?id=${buildValues.applicationId}`).catch(() => openUrl(storeUrl(source)));
  } catch (error) {
    logger.warn('[rate] failed to open store listing:', error);
  }
}

export function buildShareMessage(source: string, stats: ShareStats = {}): string {
  const { hours = 0, minutes = 0, streak = 0 } = stats;
  const link = storeUrl(source);
  if (streak >= 2) return t('stats.share.streak', { count: streak, link });
  if (!hours && !minutes) return t('stats.share.pitch', { link });
  const time = hours > 0 ? t('time.hm', { h: hours, m: minutes }) : t('time.minutesShort', { m: minutes });
  return t('stats.share.focused', { time, link });
}

/** Shares a text with other apps. Where it could only be copied, an alert says so. */
export async function shareMessage(message: string): Promise<void> {
  try {
    if ((await shareText(message)) === 'copied') showAlert({ title: t('chat.copied'), message });
  } catch (error) {
    logger.warn('[share] failed:', error);
  }
}

export function shareApp(source: string, stats?: ShareStats): Promise<void> {
  track(AnalyticsEvents.shareTapped, { source });
  return shareMessage(buildShareMessage(source, stats));
}

function feedbackBody({ rating, message }: FeedbackOptions = {}): string {
  const stars = rating ? `\nRating: ${rating}/5` : '';
  const text = message ? `${message}\n` : `${t('settings.feedbackEmail.greeting')}\n\n`;
  return `App version: ${CURRENT_VERSION}${stars}\n---\n\n${text}`;
}

/**
 * Opens the mail app with a message to the support address. Without a mail app, shows an alert with that
 * address, and returns false.
 */
export async function openFeedbackEmail(source: string, options?: FeedbackOptions): Promise<boolean> {
  track(AnalyticsEvents.feedbackTapped, { source });
  const subject = encodeURIComponent('Marlevo Feedback');
  const body = encodeURIComponent(feedbackBody(options));
  try {
    await openUrl(`mailto:${SUPPORT_EMAIL}?subject=${subject}&body=${body}`);
    return true;
  } catch (error) {
    logger.warn('[feedback] failed to open mail composer:', error);
    showAlert({
      title: t('settings.feedbackEmail.openFailedTitle'),
      message: t('settings.feedbackEmail.openFailedMessage', { email: SUPPORT_EMAIL }),
    });
    return false;
  }
}
