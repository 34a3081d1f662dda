/*
 * Stands in for the phone's camera with a canvas that is filmed as a video stream. The text in
 * heldCode is turned into a barcode picture, and a timer paints that picture on the canvas until
 * the stream ends.
 */
import { computed, signal } from '@preact/signals';
import { ean13 } from 'bwip-js/browser';
import type { Camera } from '../src/platform/senses/camera.ts';

/** The digits of the code that is held before the camera; empty for none. */
export const heldCode = signal('');

const picturesInASecond = 15;

/** A code on a pack, as a hand holds it: never quite still. */
function draw(canvas: HTMLCanvasElement, code: HTMLCanvasElement | undefined): void {
  const paper = canvas.getContext('2d');
  if (!paper) return;
  const { width, height } = canvas;
  paper.fillStyle = '#6f675e';
  paper.fillRect(0, 0, width, height);
  if (!code) return;
  // Swings between -6 and 6 pixels, once in about 2.5 seconds.
  const sway = 6 * Math.sin(performance.now() / 400);
  paper.drawImage(code, (width - code.width) / 2 + sway, (height - code.height) / 2 - sway);
}

/**
 * Empty text gives no picture, which leaves draw with the plain background.
 */
function drawCode(text: string): HTMLCanvasElement | undefined {
  if (!text) return undefined;
  const looks = { includetext: true, scale: 4, height: 25, padding: 10, backgroundcolor: 'fff' };
  const canvas = document.createElement('canvas');
  ean13(canvas, { bcid: 'ean13', text, ...looks });
  return canvas;
}

export const camera: Camera = {
  open: async () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 720, height: 900 });
    const picture = canvas.captureStream(picturesInASecond);
    // The barcode is made anew only when heldCode changes, not for each picture.
    const code = computed(() => drawCode(heldCode.value));
    const timer = setInterval(() => {
      draw(canvas, code.value);
      // The stream turns inactive once its tracks are stopped, and without this the timer would
      // run on.
      if (!picture.active) clearInterval(timer);
    }, 1000 / picturesInASecond);
    return picture;
  },
};
