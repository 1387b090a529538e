/*
 * Checks that ordinary words and names pass, while insults disguised by capitals, accents, wide
 * letters or invisible characters don't.
 */
import { expect, test } from 'vitest';
import { isFriendly } from './friendly';

test.each(['Je suis en retard', 'les retards', 'Fučková', 'Pörner', 'Pornic', 'Pornografie', 'Scunthorpe'])(
  '%s passes',
  (text) => expect(isFriendly(text)).toBe(true),
);

test.each(['You FUCKING idiot', 'f\u00fcck', 'ｓｈｉｔ!', 'sh\u200bit', 'Pornos'])('%s is refused', (text) =>
  expect(isFriendly(text)).toBe(false),
);
