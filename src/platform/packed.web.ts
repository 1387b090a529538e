/**
 * Streams the text, as UTF-8, through the browser's own gzip compressor.
 */
export const packed = (text: string) =>
  new Response(new Blob([text]).stream().pipeThrough(new CompressionStream('gzip'))).arrayBuffer();
