/*
 * Lets the user choose photos and turns each into a JPEG small enough to send, with a tiny
 * thumbnail. `pickChatPhotos` opens the picker and passes the assets one by one to `shrink`, which
 * encodes at falling sizes and qualities until the file fits. A photo that fails is left out and
 * reported as a refusal, without stopping the rest.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ImagePickerAsset, launchImageLibraryAsync } from 'expo-image-picker';
import { photoFiles } from '@/platform/photoFiles';
import type { ChatPhotoPick } from '../engine/types';
import { CHAT_IMAGE_MAX_BYTES, THUMB_LIMIT, THUMB_PREFIX, THUMB_WIDTH } from '../rules';

/** Tried in this order until the file is small enough. */
const LADDER = [
  { side: 1600, quality: 0.72 },
  { side: 1280, quality: 0.6 },
  { side: 1024, quality: 0.5 },
];
const THUMB_QUALITY = 0.5;

export interface ChatPhotoPickResult {
  photos: ChatPhotoPick[];
  /** More were chosen than the limit allows. */
  more: boolean;
  /** Why a chosen photo is missing in `photos`. */
  refusal?: Refusal;
}

type Refusal = 'image_too_large' | 'invalid_image';

type Size = { width: number } | { height: number };

async function encode(uri: string, size: Size | undefined, compress: number, base64 = false) {
  const context = ImageManipulator.manipulate(uri);
  if (size) context.resize(size);
  const image = await context.renderAsync();
  const result = await image.saveAsync({ format: SaveFormat.JPEG, compress, base64 });
  // Free the bitmaps now: the garbage collector doesn't see how large they are.
  context.release();
  image.release();
  return result;
}

/**
 * A thumbnail is optional: if its text reaches `THUMB_LIMIT`, the photo goes without one.
 */
async function thumbOf(uri: string): Promise<string | undefined> {
  const { base64 } = await encode(uri, { width: THUMB_WIDTH }, THUMB_QUALITY, true);
  return base64 && base64.length < THUMB_LIMIT ? THUMB_PREFIX + base64 : undefined;
}

async function shrink({ uri, width, height }: ImagePickerAsset): Promise<ChatPhotoPick | Refusal> {
  for (const { side, quality } of LADDER) {
    // Only the longer side is given, so the other follows in proportion: 4000 by 3000 becomes 1600
    // by 1200. A photo already within `side` is encoded again but never enlarged.
    const size = width >= height ? { width: side } : { height: side };
    const jpeg = await encode(uri, Math.max(width, height) > side ? size : undefined, quality);
    const bytes = await photoFiles.read(jpeg.uri).catch(() => undefined);
    if (bytes && bytes.byteLength > CHAT_IMAGE_MAX_BYTES) continue;
    const thumb = await thumbOf(jpeg.uri).catch(() => undefined);
    // The dimensions are those of the encoded file, not of the chosen asset. Only the accepted
    // attempt is passed to `lasting`.
    return { uri: await photoFiles.lasting(jpeg.uri), w: jpeg.width, h: jpeg.height, thumb };
  }
  return 'image_too_large';
}

export async function pickChatPhotos(limit: number): Promise<ChatPhotoPickResult> {
  // With no places left the picker doesn't open, and the caller is told that the limit is reached.
  if (limit <= 0) return { photos: [], more: true };
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    quality: 1,
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    orderedSelection: true,
  });
  // The browser's picker ignores the limit.
  const chosen = assets?.slice(0, limit) ?? [];
  const photos: ChatPhotoPick[] = [];
  let refusal: Refusal | undefined;
  // One after another, which keeps the chosen order and avoids holding the bitmaps of several
  // photos at once.
  for (const asset of chosen) {
    const photo = await shrink(asset).catch(() => 'invalid_image' as const);
    // If several photos are refused, the last reason is the one reported.
    if (typeof photo === 'string') refusal = photo;
    else photos.push(photo);
  }
  return { photos, more: (assets?.length ?? 0) > limit, refusal };
}
