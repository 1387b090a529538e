const FRAME = /^ffc[^48c]/;
/**
 * The segments that may come before the frame header: tables, application data and comments. Others are
 * refused, because image readers disagree about them.
 */
const BEFORE_FRAME = /^ff(c4|db|dd|e.|fe)/;

/**
 * Whether this is a JPEG, and the size in its header is within the limits. Devices reserve memory for that
 * size before they read the rest.
 */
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
