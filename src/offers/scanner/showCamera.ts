import { camera } from '../../platform/senses/camera.ts';

/** Shows the camera's picture until the signal aborts. */
export async function showCamera(video: HTMLVideoElement, end: AbortSignal): Promise<void> {
  const picture = await (await camera())?.open();
  if (!picture) throw new Error('there is no camera');
  const stop = () => {
    for (const track of picture.getTracks()) track.stop();
  };
  // The shopper may have left while the phone was asking whether the camera may be used.
  if (end.aborted) stop();
  end.addEventListener('abort', stop);
  video.srcObject = picture;
}
