const INSULTS =
  /^(?:(?:mother)?fuck\w*|shit(?:s|ty|head)?|cunts?|bitch(?:es)?|assholes?|whores?|sluts?|nigg(?:er|a)s?|faggots?|retards?|porn\w*)$/;

/** Whole words only, so that no innocent word is refused for what it contains. */
export const isFriendly = (text: string) =>
  !text
    .normalize('NFKD')
    .replace(/[\p{M}\p{Cf}]/gu, '')
    .toLowerCase()
    .split(/[^\p{L}]+/u)
    .some((word) => INSULTS.test(word));
