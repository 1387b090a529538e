import { createStore } from 'zustand';

/** `isFound`: the database file is damaged, so retrying won't help. `isResetAsked` opens the reset dialog. */
export const damage = createStore(() => ({ isFound: false, isResetAsked: false }));
