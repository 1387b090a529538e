/*
 * Draws a test picture on two canvases in the browser page, one at full size and one as a
 * thumbnail 48 pixels wide, and returns the large one as a file with name, type and bytes.
 */
import type { Page } from '@playwright/test';

/** Returns a painted landscape as a JPEG, with the thumbnail that is part of a chat message. */
export async function paintPhoto(page: Page, hue: number, w = 1200, h = 900) {
  const [photo, thumb] = await page.evaluate(
    ({ hue, w, h }) =>
      [1, 48 / w].map((scale) => {
        const canvas = Object.assign(document.createElement('canvas'), {
          width: w * scale,
          height: h * scale,
        });
        const pen = canvas.getContext('2d')!;
        // Lets the drawing below use full-size coordinates for both canvases. At 1200 by 900, the
        // small scale is 0.04, which gives 48 by 36.
        pen.scale(scale, scale);
        pen.fillStyle = `hsl(${hue} 70% 75%)`;
        pen.fillRect(0, 0, w, h);
        for (const [x, y, radius, light] of [
          [0.7, 0.3, 0.1, 95],
          [0.2, 1.2, 0.5, 45],
          [0.9, 1.3, 0.5, 30],
        ] as const) {
          pen.fillStyle = `hsl(${hue + 30} 55% ${light}%)`;
          pen.beginPath();
          pen.arc(x * w, y * h, radius * w, 0, 7);
          pen.fill();
        }
        return canvas.toDataURL('image/jpeg', 0.6);
      }),
    { hue, w, h },
  );
  const buffer = Buffer.from(photo!.split(',')[1]!, 'base64');
  return { w, h, thumb, file: { name: `${hue}.jpg`, mimeType: 'image/jpeg', buffer } };
}
