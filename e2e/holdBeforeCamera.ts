import type { Page } from '@playwright/test';
import { toBuffer } from 'bwip-js/node';

/** Gives the next pages a phone whose camera sees a product's code. */
export async function holdBeforeCamera(page: Page, text: string): Promise<void> {
  const looks = { scale: 4, height: 25, padding: 20, backgroundcolor: 'fff' };
  const code = await toBuffer({ bcid: 'ean13', text, ...looks });
  await page.addInitScript(
    (address) => {
      const open = async () => {
        const code = Object.assign(new Image(), { src: address });
        await code.decode();
        const canvas = Object.assign(document.createElement('canvas'), {
          width: code.width,
          height: code.height,
        });
        // Drawn again and again, because a canvas that does not change sends no pictures.
        const timer = setInterval(() => canvas.getContext('2d')?.drawImage(code, 0, 0), 50);
        const picture = canvas.captureStream();
        picture.getTracks()[0]?.addEventListener('ended', () => clearInterval(timer));
        return picture;
      };
      globalThis.simulatedPhone = { facilities: { Camera: { open } } };
    },
    `data:image/png;base64,${code.toString('base64')}`,
  );
}
