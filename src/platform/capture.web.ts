import { domToBlob } from 'modern-screenshot';
import type * as native from './capture';

/** No scaling needed: the browser redraws the view sharply at any size. */
export const captureScale: typeof native.captureScale = () => 1;

let lastPicture: string | undefined;

export const captureView: typeof native.captureView = async (view, { width }) => {
  const element = view as unknown as HTMLElement;
  const picture = await domToBlob(element, { scale: width / element.offsetWidth });
  if (lastPicture) URL.revokeObjectURL(lastPicture);
  lastPicture = URL.createObjectURL(picture);
  return lastPicture;
};
