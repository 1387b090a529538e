import { PixelRatio, type View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** How many times its width a view must be laid out, for a sharp picture of so many pixels. */
export const captureScale = (width: number, pixels: number) => pixels / (width * PixelRatio.get());

/** Draws a view, on the screen or beside it, into a temporary PNG of this size in pixels, and gives its address. */
export const captureView = (view: View, size: { width: number; height: number }): Promise<string> =>
  captureRef(view, { format: 'png', quality: 1, result: 'tmpfile', ...size });
