const FRAME = /^ffc[^48c]/;
/** Tables and notes, which may stand before the frame. Whatever else does, each reader takes in its own way. */
const BEFORE_FRAME = /^ff(c4|db|dd|e.|fe)/;

/** Whether it is a JPEG whose header claims no larger sides. By that, devices set memory aside before they read on. */
export function isJpegWithin(bytes: Buffer, maxWidth: number, maxHeight: number): boolean {
  if (!/^ffd8/.test(bytes.toString('hex', 0, 2))) return false;
  for (let at = 2; at + 9 <= bytes.length; at += 2 + bytes.readUInt16BE(at + 2)) {
    const marker = bytes.toString('hex', at, at + 2);
    if (FRAME.test(marker))
      return bytes.readUInt16BE(at + 7) <= maxWidth && bytes.readUInt16BE(at + 5) <= maxHeight;
    if (!BEFORE_FRAME.test(marker)) return false;
  }
  return false;
}
