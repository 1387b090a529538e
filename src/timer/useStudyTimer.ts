import { createContext, createElement, type ReactNode, use, useEffect } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';
import { studyTimer } from './device';
import { DEFAULT_STATE, type StudyTimerState } from './state';

export type { StudyTimerState } from './state';

type Snapshots = Pick<StoreApi<StudyTimerState>, 'getState' | 'getInitialState' | 'subscribe'>;

const Timer = createContext<Snapshots>(createStore(() => DEFAULT_STATE));

export function StudyTimerProvider({ children }: { children: ReactNode }) {
  useEffect(studyTimer.start, []);
  return createElement(Timer, { value: studyTimer.snapshots }, children);
}

const whole = (state: StudyTimerState) => state;

/**
 * The study timer's state. Take the fields you need one by one, `useStudyTimer((s) => s.isRunning)`: a
 * component that takes the whole state re-renders every second of a run.
 */
export function useStudyTimer(): StudyTimerState;
export function useStudyTimer<Field>(select: (state: StudyTimerState) => Field): Field;
export function useStudyTimer(select: (state: StudyTimerState) => unknown = whole) {
  return useStore(use(Timer), select);
}
