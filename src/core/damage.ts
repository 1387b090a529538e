import { createStore } from 'zustand';

/** `isFound`: the database's file itself is at fault, so another try won't do. */
export const damage = createStore(() => ({ isFound: false, isResetAsked: false }));
