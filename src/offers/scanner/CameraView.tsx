import { useContext, useEffect, useRef } from 'preact/hooks';
import { OwnPlace } from '../../runtime/navigation/OwnPlace.ts';
import { texts } from '../../runtime/values/texts.ts';
import { forShopperAt } from '../../runtime/work/run.ts';
import { trace } from '../../runtime/work/trace.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import './cameraView.css';
import { isProductCode } from './isProductCode.ts';
import { showCamera } from './showCamera.ts';

const t = texts({
  'pl-PL': { camera: 'Obraz z aparatu' },
  'en-001': { camera: 'What the camera sees' },
});

export type Missing = 'camera' | 'reader';

interface CameraViewProps {
  /** Codes are read only while this is true. */
  isScanning: boolean;
  /** The code that was read before. It does not count again while it is still before the camera. */
  lastCode?: string | undefined;
  onCode(code: string): Onward;
  /** Called for a code that is not a product's. */
  onStrangeCode(): unknown;
  /** Called when there is no camera or it is not allowed, and when the code reader did not load. */
  onMissing(what: Missing): void;
}

/** Shows the camera's picture, and reads the codes in it. */
export function CameraView({ isScanning, lastCode, ...listeners }: CameraViewProps) {
  const at = useContext(OwnPlace);
  const video = useRef<HTMLVideoElement>(null);
  const latest = useRef(listeners);
  latest.current = listeners;
  const giveUp = (what: Missing, left: AbortSignal) => (failure: unknown) => {
    trace('CameraView', `no ${what}`, failure);
    if (!left.aborted) latest.current.onMissing(what);
  };

  useEffect(() => {
    const left = new AbortController();
    if (video.current) showCamera(video.current, left.signal).catch(giveUp('camera', left.signal));
    return () => left.abort();
  }, []);

  useEffect(() => {
    const left = new AbortController();
    const read = async (shown: HTMLVideoElement) => {
      const { readCode } = await import('../../platform/senses/codeReader.ts');
      const next = (known = '') => readCode(shown, { end: left.signal, known });
      // It goes on after a product's code, too: the shopper may not have got to its page.
      for (let code = await next(lastCode); code && !left.signal.aborted; code = await next(code)) {
        const { onCode, onStrangeCode } = latest.current;
        await (isProductCode(code) ? forShopperAt(at, () => onCode(code)) : onStrangeCode());
      }
    };
    if (isScanning && video.current) read(video.current).catch(giveUp('reader', left.signal));
    return () => left.abort();
  }, [isScanning, lastCode, at]);

  return (
    <div class="camera-view" data-scanning={isScanning || undefined}>
      <video ref={video} aria-label={t.camera} autoplay muted playsInline />
    </div>
  );
}
