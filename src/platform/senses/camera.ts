import { facility } from '../facility.ts';

export interface OpenCamera {
  picture: MediaStream;
  /** Switches the lamp beside the camera. Not every phone has one. */
  switchLight?(isOn: boolean): Promise<void>;
}

/** The camera at the back of the phone. */
export interface Camera {
  /** Rejects when there is none, or the shopper does not allow it. Its picture ends with its tracks. */
  open(): Promise<OpenCamera>;
}

interface Lamp {
  torch?: boolean;
}

function lightOf(track: MediaStreamTrack | undefined): OpenCamera['switchLight'] {
  // iPhones and some browsers know the lamp, but not by their published types.
  const abilities = track?.getCapabilities?.() as Lamp | undefined;
  if (!abilities?.torch) return undefined;
  return (torch) =>
    track?.applyConstraints({ advanced: [{ torch } as MediaTrackConstraintSet] }) as Promise<void>;
}

const cameraOfThePage: Camera = {
  open: async () => {
    const picture = await navigator.mediaDevices.getUserMedia({
      video: { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } },
    });
    return { picture, switchLight: lightOf(picture.getVideoTracks()[0]) };
  },
};

/** The native shell's page uses the camera like any page. */
export const camera = facility<Camera>('Camera', {
  native: async () => cameraOfThePage,
  browser: () => (navigator.mediaDevices ? cameraOfThePage : undefined),
});
