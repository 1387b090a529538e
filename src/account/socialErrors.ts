import { CloudError } from '@/core/api';
import { type PlainTextKey, t } from '@/core/i18n';

const TEXTS = new Map<string, PlainTextKey>([
  ['group_limit', 'social.errors.limitPro'],
  ['membership_limit', 'social.errors.membership'],
  ['public_limit', 'social.publicGroups.limitPro'],
  ['name_invalid', 'social.errors.nameInvalid'],
  ['group_full', 'social.errors.full'],
  ['forbidden', 'social.errors.notAllowed'],
  ['not_found', 'social.join.notFound'],
  ['rate_limited', 'social.errors.tooMany'],
  ['username_taken', 'social.privacy.usernameTaken'],
  ['username_invalid', 'social.privacy.usernameInvalid'],
]);

const codeOf = (error: unknown) => (error instanceof CloudError ? error.code : '');

/** Returns the message for a failed request about a group, a profile or a leaderboard. */
export const socialErrorText = (error: unknown) => t(TEXTS.get(codeOf(error)) ?? 'social.errors.generic');

/** Whether the user first has to agree to sharing, or to pick a username. */
export const needsConsent = (error: unknown) =>
  ['consent_required', 'username_required'].includes(codeOf(error));
