// The rules for groups that the app and the server share.

import type { GroupRole } from './records';

export const INVITE_ALPHABET = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
export const INVITE_LENGTH = 8;
export const INVITE_RE = new RegExp(`^[${INVITE_ALPHABET}]{${INVITE_LENGTH}}$`);

export const GROUP_NAME_MAX_LENGTH = 40;
export const REPORT_NOTE_MAX_LENGTH = 200;
export const REPORT_REASONS = ['fake_time', 'name_photo', 'other'] as const;

/** How many rows a page of the global leaderboard has, and how many places it lists in all. */
export const GLOBAL_PAGE = 25;
export const GLOBAL_TOP = 500;

/** The days that a board covers, today included. */
export const PERIOD_DAYS = { today: 1, week: 7, month: 30 } as const;

export const canManage = (role: GroupRole) => role !== 'member';

export const canSetRole = (role: GroupRole, target: GroupRole) => role === 'owner' && target !== 'owner';

export const canRemove = (role: GroupRole, target: GroupRole) =>
  canSetRole(role, target) || (role === 'admin' && target === 'member');
