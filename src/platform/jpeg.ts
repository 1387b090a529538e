/** Throws for whatever came in place of a photo, such as a network's login page. */
export function demandJpeg([first, second]: Uint8Array): void {
  if (first !== 0xff || second !== 0xd8) throw new Error('This is no photo');
}
