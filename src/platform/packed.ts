/** Returns the body for a request with `Content-Encoding: gzip`. React Native compresses it by itself. */
export const packed = async (text: string): Promise<string | ArrayBuffer> => text;
