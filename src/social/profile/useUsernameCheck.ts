import { useEffect, useState } from 'react';
import { createStore, useStore } from 'zustand';
import { USERNAME_RE } from '@/account/profileRules';
import { forEachScope } from '@/core/accountScope';
import { groupApi } from '@/groups/groupApi';

const PAUSE_MS = 400;
const MIN_LENGTH = 3;

/** Apart from these values, this can be any reason that the server gives for refusing a name. */
export type UsernameStatus = 'idle' | 'checking' | 'available' | 'taken' | 'invalid' | (string & {});

const answers = createStore<ReadonlyMap<string, UsernameStatus>>(() => new Map());
// Forget the answers at sign-out: if the student deleted the account, its name is free again.
forEachScope((scope) => scope.onClose(() => answers.setState(new Map(), true)));

/**
 * Checks with the server whether a name is free: after a pause in typing, once for each name, and never for
 * the user's current one.
 */
export function useUsernameCheck(name: string, current: string | null): UsernameStatus {
  const answer = useStore(answers, (known) => known.get(name));
  const [unanswered, setUnanswered] = useState<string>();
  const isNew = name.length >= MIN_LENGTH && name !== current;
  const needsCheck = isNew && USERNAME_RE.test(name) && !answer;

  useEffect(() => {
    if (!needsCheck) return;
    let isNewest = true;
    const timer = setTimeout(() => {
      groupApi.checkUsername(name).then(
        ({ available, reason = 'taken' }) =>
          answers.setState((known) => new Map(known).set(name, available ? 'available' : reason), true),
        () => isNewest && setUnanswered(name),
      );
    }, PAUSE_MS);
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [name, needsCheck]);

  if (!isNew) return 'idle';
  if (!needsCheck) return answer ?? 'invalid';
  return unanswered === name ? 'idle' : 'checking';
}
