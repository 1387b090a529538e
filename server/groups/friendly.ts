/**
 * Checked with our languages' dictionaries, so that no everyday word or name matches: "retard" is missing
 * because it means a delay in French, and each ending is listed, or names like Fučková and Pörner would
 * match.
 */
const INSULTS =
  /^(?:(?:mother)?fuck(?:s|ed|ers?|ing?|off)?|shit(?:s|ty|head)?|cunts?|bitch(?:es)?|assholes?|whores?|sluts?|nigg(?:er|a)s?|faggots?|porn(?:os?|hub)?)$/;

/** Whole words only, so that no innocent word is refused for what it contains. */
export const isFriendly = (text: string) =>
  !text
    .normalize('NFKD')
    .replace(/[\p{M}\p{Cf}]/gu, '')
    .toLowerCase()
    .split(/[^\p{L}]+/u)
    .some((word) => INSULTS.test(word));
