/*
 * Shares one set of sound controls with the React tree. The provider builds them from the device's
 * services and puts their store into a context, and the hook reads either the whole state or the
 * part that a selector picks.
 */
import { createContext, createElement, type ReactNode, use, useEffect, useState } from 'react';
import { createStore, useStore } from 'zustand';
import { track } from '@/core/analytics';
import { FOCUS_SOUNDS_BASE_URL } from '@/core/config';
import { widgetBridge } from '@/modules/marlevo-widget';
import { appState } from '@/platform/appState';
import { files } from '@/platform/files';
import { studyTimer } from '@/timer/device';
import { createSoundControl, type FocusSoundControls, NO_CONTROLS } from './soundControl';
import { createSoundFiles } from './soundFiles';

/**
 * Outside a provider the hook falls back to this store, which holds NO_CONTROLS, so that a
 * component can call it anywhere.
 */
const Controls = createContext(createStore(() => NO_CONTROLS));

const createDeviceControl = () =>
  createSoundControl({
    bridge: widgetBridge,
    files: createSoundFiles(files, FOCUS_SOUNDS_BASE_URL),
    timer: studyTimer.snapshots,
    appState,
    track,
  });

export function FocusSoundProvider({ children }: { children: ReactNode }) {
  // `useState` keeps the first result, so `start` stays the same function across renders and the
  // effect below doesn't restart the controls.
  const [{ controls, start }] = useState(createDeviceControl);
  useEffect(() => start(), [start]);
  return createElement(Controls, { value: controls }, children);
}

const whole = (controls: FocusSoundControls) => controls;

export function useFocusSound(): FocusSoundControls;
export function useFocusSound<Field>(select: (controls: FocusSoundControls) => Field): Field;
export function useFocusSound(select: (controls: FocusSoundControls) => unknown = whole) {
  return useStore(use(Controls), select);
}
