// Rules for accounts that both the app and the server apply.

export const CODE_LENGTH = 6;
export const EMAIL_RE = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
export const NAME_MAX_LENGTH = 40;
export const USERNAME_RE = /^[a-z0-9_]{3,20}$/;
