/*
 * Compresses with Node.js's zlib, and copies the result into a buffer of exactly its size.
 */
import { gzipSync } from 'node:zlib';

export const packed = async (text: string) => new Uint8Array(gzipSync(text)).buffer;
