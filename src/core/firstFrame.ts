let announce: () => void;

/** Resolves after the app's first frame. Code that the frame doesn't need is loaded only after it. */
export const firstFrame = new Promise<void>((resolve) => {
  announce = resolve;
});

export const announceFirstFrame = () => announce();
