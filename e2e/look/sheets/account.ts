/*
 * Describes the account, sign-in and backup screens in two sheets, the first without signing in
 * and the second with a signed-in account that has a name.
 */
import type { App } from '../../support/browser';
import type { Sheet } from '../sheet';

async function askForCode({ page }: App) {
  await page.getByRole('textbox').fill('ada@example.org');
  await page.keyboard.press('Enter');
  // Waits for the code field, so that what is typed next doesn't land in the email field.
  await page.locator('[autocomplete=one-time-code]').waitFor();
}

export const sheets: Sheet[] = [
  {
    views: [
      { path: '/settings/account' },
      { path: '/sign-in' },
      {
        path: '/sign-in',
        caption: 'a wrong code',
        async act(app) {
          await askForCode(app);
          await app.page.getByRole('textbox').fill('000000');
        },
      },
      { path: '/settings/backup', press: ['settings.backup.importRow'] },
    ],
  },
  {
    // Runs once before the views, so all four show the signed-in state.
    async prepare(app) {
      const ada = await app.signIn('ada@example.org');
      await ada.send('PATCH', '/api/me', { displayName: 'Ada Lovelace' });
    },
    views: [
      { path: '/settings/account' },
      { path: '/settings/account', press: ['settings.account.nameRow'] },
      { path: '/settings/account', press: ['settings.account.delete'] },
      { path: '/settings/backup' },
    ],
  },
];
