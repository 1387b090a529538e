// Blanks, and what takes no room or looks like a blank: joiners, direction marks, fillers, the empty Braille cell.
const VISIBLE = /[^\s\p{Cc}\p{Cf}\p{Default_Ignorable_Code_Point}\u2800]/u;

/** The longest name of a subject that the server takes. */
export const MAX_SUBJECT_LENGTH = 100;

/** A name that somebody typed, without blanks around it; empty when nothing of it can be seen. */
export const trimName = (name: string | null | undefined) => (name && VISIBLE.test(name) ? name.trim() : '');
