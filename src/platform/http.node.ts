/*
 * Sends a request with `fetch` and reports progress for each piece of the response, but not for
 * the upload.
 */
import type { HttpAnswer, HttpRequest } from './http';

export async function send(url: string, { onProgress, ...request }: HttpRequest): Promise<HttpAnswer> {
  const response = await fetch(url, request);
  const pieces: Uint8Array[] = [];
  for await (const piece of response.body ?? []) {
    onProgress();
    pieces.push(piece);
  }
  // The pieces are joined before decoding, because a character of several bytes may be split
  // between two of them.
  return {
    status: response.status,
    text: Buffer.concat(pieces).toString(),
    header: (name) => response.headers.get(name),
  };
}
