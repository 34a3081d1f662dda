import { BarcodeDetector, prepareZXingModule, purgeZXingModule } from 'barcode-detector/ponyfill';
import reader from 'zxing-wasm/reader/zxing_reader.wasm?url';

/** The reader is packaged with the app. The library would load it from another company's server. */
const overrides = { locateFile: () => reader };
// The detector begins to load it at once.
prepareZXingModule({ overrides });

async function loadReader(): Promise<void> {
  try {
    await prepareZXingModule({ overrides, fireImmediately: true });
  } catch (failure) {
    // Else the library would answer each new try with this failure.
    purgeZXingModule();
    throw failure;
  }
}

const detector = new BarcodeDetector({ formats: ['ean_13', 'ean_8', 'upc_a', 'upc_e'] });

const nextPicture = (video: HTMLVideoElement) =>
  new Promise((resolve) => video.requestVideoFrameCallback(resolve));

/** A code has gone from the picture when it was not seen for so many milliseconds. Shaking hands blur it. */
const blurred = 1000;

interface Reading {
  end: AbortSignal;
  /** A code that does not count as long as it stays in the picture. */
  known?: string | undefined;
}

/**
 * Watches a video until it shows an article's code; undefined when `end` comes before. A code counts when two
 * pictures in a row show it, since a single one is misread now and then.
 */
export async function readCode(video: HTMLVideoElement, { end, known }: Reading) {
  await loadReader();
  let last: string | undefined;
  let knownUntil = known ? performance.now() + blurred : 0;
  while (!end.aborted) {
    await nextPicture(video);
    const code = (await detector.detect(video))[0]?.rawValue;
    const isKnown = code === known && performance.now() < knownUntil;
    if (isKnown) knownUntil = performance.now() + blurred;
    else if (code && code === last) return code;
    last = code;
  }
  return undefined;
}
