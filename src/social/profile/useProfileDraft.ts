/*
 * Keeps the edited username and avatar beside the last saved ones and works out what differs.
 * Typing cleans the text and feeds the username check, whose status comes back with the draft. A
 * save sends the difference and then makes it the new saved state.
 */
import { useState } from 'react';
import { socialErrorText } from '@/account/socialErrors';
import { CloudError } from '@/core/api';
import { groupApi } from '@/groups/groupApi';
import type { Person, ProfileChange } from '@/groups/records';
import { useUsernameCheck } from './useUsernameCheck';

type Profile = Pick<Person, 'username' | 'avatarEmoji'>;

/** A username and an avatar while they are edited. */
export function useProfileDraft(initial: Profile) {
  const [saved, setSaved] = useState(initial);
  const [username, setUsername] = useState(initial.username ?? '');
  const [avatarEmoji, setAvatarEmoji] = useState(initial.avatarEmoji);
  const [usernameError, setUsernameError] = useState<string>();
  const status = useUsernameCheck(username, saved.username);

  // Holds just the fields that differ. With 'ada' saved, typing 'adam' gives `{ username: 'adam'
  // }`, and going back to 'ada' gives `{}`. A missing username counts as empty text.
  const change: ProfileChange = {
    ...(username !== (saved.username ?? '') && { username }),
    ...(avatarEmoji !== saved.avatarEmoji && { avatarEmoji }),
  };
  const isChanged = Object.keys(change).length > 0;

  return {
    username,
    avatarEmoji,
    status,
    usernameError,
    isChanged,
    isRefused: status === 'taken' || status === 'invalid',
    setAvatarEmoji,
    setUsernameError,
    type(text: string): void {
      // 'Ada L.' becomes 'adal': lowercase first, or the capitals would be dropped instead of
      // converted.
      setUsername(text.toLowerCase().replace(/[^a-z0-9_]/g, ''));
      setUsernameError(undefined);
    },
    /** Shows an error about the username at its field, and passes any other to `tell`. */
    tellFailure(error: unknown, tell: (text: string) => void): void {
      const isOfName = error instanceof CloudError && error.code.startsWith('username');
      (isOfName ? setUsernameError : tell)(socialErrorText(error));
    },
    /** Sends what was changed, if anything was. */
    async save(): Promise<void> {
      if (!isChanged) return;
      await groupApi.setProfile(change);
      // Runs after the server accepted. If the request throws, the difference stays and can be
      // sent again. Text typed meanwhile still counts as changed.
      setSaved({ ...saved, ...change });
    },
  };
}

export type ProfileDraft = ReturnType<typeof useProfileDraft>;
