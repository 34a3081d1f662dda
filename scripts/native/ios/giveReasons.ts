import { mkdir, writeFile } from 'node:fs/promises';
import { addToInfo } from './plist.ts';
import { addTranslated } from './xcodeProject.ts';

/** What the phone says when it asks the shopper. It ends an app that asks for one of these without a reason. */
const reasons = {
  pl: {
    NSCameraUsageDescription: 'Aparat skanuje kody produktów i robi zdjęcia do zgłoszeń.',
    NSLocationWhenInUseUsageDescription: 'Lokalizacja pokazuje sklepy w pobliżu.',
    NSLocationAlwaysAndWhenInUseUsageDescription: 'Lokalizacja pokazuje sklepy w pobliżu.',
    NSPhotoLibraryAddUsageDescription: 'Zapisujemy w zdjęciach obrazy, które chcesz zachować.',
  },
  en: {
    NSCameraUsageDescription: 'The camera scans product codes and takes photos for customer service.',
    NSLocationWhenInUseUsageDescription: 'Your location is used to show nearby stores.',
    NSLocationAlwaysAndWhenInUseUsageDescription: 'Your location is used to show nearby stores.',
    NSPhotoLibraryAddUsageDescription: 'Pictures that you want to keep are saved to your photos.',
  },
};

const app = 'platforms/ios/App/App';

export async function giveReasons(): Promise<void> {
  for (const [language, texts] of Object.entries(reasons)) {
    const lines = Object.entries(texts).map(([key, text]) => `"${key}" = "${text}";\n`);
    await mkdir(`${app}/${language}.lproj`, { recursive: true });
    await writeFile(`${app}/${language}.lproj/InfoPlist.strings`, lines.join(''));
  }
  await addTranslated('InfoPlist.strings', Object.keys(reasons));
  // For phones in any other language.
  await addToInfo(reasons.en);
}
