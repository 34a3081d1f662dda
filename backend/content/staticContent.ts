import { readFileSync } from 'node:fs';
import { Language } from '../../src/model/configuration/Language.ts';
import { OfferStaticAttribute } from '../../src/model/configuration/OfferStaticAttribute.ts';
import { StaticContentSyncStructRec } from '../../src/model/configuration/staticContentRecords.ts';
import { type Both, inLanguage } from '../inLanguage.ts';

const picture = (file: string) => new Uint8Array(readFileSync(new URL(file, import.meta.url)));

/** PNG files, because the phone recognises a picture by its bytes, and SVG cannot be recognised so. */
const noveltyBadges: Record<Language, Uint8Array> = {
  [Language.PL]: picture('./novelty-pl.png'),
  [Language.EN]: picture('./novelty-en.png'),
};

const novelty: Both = ['Nowość w naszych sklepach', 'New in our stores'];
const note: Both = [
  'Zdjęcia produktów mają charakter poglądowy.',
  'Product pictures are for illustration only.',
];
const help: Both = [
  'Pytania o promocję? Odpowiadamy na nie tutaj.',
  'Questions about a promotion? We answer them here.',
];

/** The id of an offer attribute that links to a page outside the app. */
const promotionHelp = 2;

const changed = '2026-01-02T08:00:00';

/** Texts and pictures for attributes of offers; the one without an attribute stands below every offer. */
export const staticContent = (language: Language): StaticContentSyncStructRec[] => [
  StaticContentSyncStructRec({
    Description: inLanguage(language, note),
    ShowDescription: true,
    UpdatedOn: changed,
  }),
  StaticContentSyncStructRec({
    AttributeId: OfferStaticAttribute.Novelty,
    Description: inLanguage(language, novelty),
    ShowDescription: true,
    ShowImage: true,
    ImageData: noveltyBadges[language],
    UpdatedOn: changed,
  }),
  StaticContentSyncStructRec({
    AttributeId: promotionHelp,
    Description: inLanguage(language, help),
    ShowDescription: true,
    IsDirectionURL: true,
    ExternalURL: 'https://zivmora.example/pomoc',
    UpdatedOn: changed,
  }),
];
