import { camera, type OpenCamera } from '../../platform/senses/camera.ts';

/** Shows the camera's picture until the signal aborts. Returns the switch of the camera's lamp, if it has one. */
export async function showCamera(
  video: HTMLVideoElement,
  end: AbortSignal,
): Promise<OpenCamera['switchLight']> {
  const opened = await (await camera())?.open();
  if (!opened) throw new Error('there is no camera');
  const stop = () => {
    for (const track of opened.picture.getTracks()) track.stop();
  };
  // The shopper may have left while the phone was asking whether the camera may be used.
  if (end.aborted) stop();
  end.addEventListener('abort', stop);
  video.srcObject = opened.picture;
  return opened.switchLight;
}
