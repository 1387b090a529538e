/** Throws if a download isn't a JPEG, but for example a network's login page. */
export function demandJpeg([first, second]: Uint8Array): void {
  if (first !== 0xff || second !== 0xd8) throw new Error('This is no photo');
}
