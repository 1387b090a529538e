/** A sound that goes on until it is stopped. */
export interface AlarmTone {
  start(): void;
  stop(): void;
}

interface AlarmEvents {
  ringing(on: boolean): void;
  previewing(on: boolean): void;
}

const PREVIEW_MS = 6000;

/** The focus alarm and its preview, which both sound like the one tone. */
export function createStandInAlarm(
  tone: AlarmTone | undefined,
  after: (ms: number, task: () => void) => () => void,
  tell: AlarmEvents,
) {
  let isRinging = false;
  let cancelPreview: (() => void) | undefined;

  function stopPreview(): void {
    if (!cancelPreview) return;
    cancelPreview();
    cancelPreview = undefined;
    tone?.stop();
    tell.previewing(false);
  }

  return {
    isRinging: () => isRinging,
    startAlarm(): void {
      stopPreview();
      tone?.start();
      isRinging = true;
      tell.ringing(true);
    },
    stopAlarm(): void {
      if (!isRinging) return;
      tone?.stop();
      isRinging = false;
      tell.ringing(false);
    },
    previewAlarm(): void {
      if (cancelPreview || isRinging) return;
      tone?.start();
      cancelPreview = after(PREVIEW_MS, stopPreview);
      tell.previewing(true);
    },
    stopPreview,
  };
}
