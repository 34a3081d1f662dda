import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import reader from 'zxing-wasm/reader/zxing_reader.wasm?url';

// Packaged with the app: from its usual address it would not come without a connection.
prepareZXingModule({ overrides: { locateFile: () => reader }, fireImmediately: true });

const detector = new BarcodeDetector({ formats: ['ean_13', 'ean_8', 'upc_a', 'upc_e'] });

const nextPicture = (video: HTMLVideoElement) =>
  new Promise((resolve) => video.requestVideoFrameCallback(resolve));

/**
 * Watches a video until it shows an article's code. Undefined when somebody ends it before. A code counts
 * when two pictures in a row show it: a single one is misread now and then.
 */
export async function readCode(video: HTMLVideoElement, end: AbortSignal): Promise<string | undefined> {
  let last: string | undefined;
  while (!end.aborted) {
    await nextPicture(video);
    const [found] = await detector.detect(video);
    if (found && found.rawValue === last) return last;
    last = found?.rawValue;
  }
  return undefined;
}
