import { facility } from '../facility.ts';

interface TextSize {
  set(zoom: number): Promise<void>;
}

/** How much larger than designed the phone draws the app's texts. A browser leaves that to its user. */
const textSize = facility<TextSize>('TextSize', {
  native: async () => {
    const { TextZoom } = await import('@capacitor/text-zoom');
    return { set: (value) => TextZoom.set({ value }) };
  },
});

/** From now on the app's texts no longer follow the phone's setting. */
export async function lockTextSize(): Promise<void> {
  await (await textSize())?.set(1);
}
