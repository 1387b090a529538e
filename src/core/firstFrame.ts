let announce: () => void;

/** Resolves after the app's first frame. What isn't needed for that is loaded only then. */
export const firstFrame = new Promise<void>((resolve) => {
  announce = resolve;
});

export const announceFirstFrame = () => announce();
