import { PixelRatio, type View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Returns how many times larger a view must be laid out to be sharp in a picture that is `pixels` wide. */
export const captureScale = (width: number, pixels: number) => pixels / (width * PixelRatio.get());

/** Draws a view, which may be off-screen, into a temporary PNG of this size in pixels. Returns its URI. */
export const captureView = (view: View, size: { width: number; height: number }): Promise<string> =>
  captureRef(view, { format: 'png', quality: 1, result: 'tmpfile', ...size });
