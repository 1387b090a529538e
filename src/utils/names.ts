// All characters but spaces, control characters, joiners, direction marks, fillers and the empty Braille cell.
const VISIBLE = /[^\s\p{Cc}\p{Cf}\p{Default_Ignorable_Code_Point}\u2800]/u;

/** The longest subject name that the server accepts. */
export const MAX_SUBJECT_LENGTH = 100;

/** Returns a typed name without the spaces around it, or an empty text if nothing of it is visible. */
export const trimName = (name: string | null | undefined) => (name && VISIBLE.test(name) ? name.trim() : '');
