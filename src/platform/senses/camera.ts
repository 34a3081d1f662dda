import { facility } from '../facility.ts';

/** The camera at the back of the phone. */
export interface Camera {
  /** Rejects when there is none, or the shopper does not allow it. The picture ends with its tracks. */
  open(): Promise<MediaStream>;
}

const cameraOfThePage: Camera = {
  open: () =>
    navigator.mediaDevices.getUserMedia({
      video: { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } },
    }),
};

/** The native shell's page uses the camera like any page. */
export const camera = facility<Camera>('Camera', {
  native: async () => cameraOfThePage,
  browser: () => (navigator.mediaDevices ? cameraOfThePage : undefined),
});
