import { type Language, languageOf } from '../../model/configuration/Language.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, integer, text } from '../../runtime/values/fields.ts';
import { currentLocale } from '../../runtime/values/texts.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { versions } from './versions.ts';

export const CheckTechnicalBreak = serverCall('Zivrana/ActionCheckTechnicalBreak', {
  version: 'Dj2vNb8xK5aRt7qYm1ZhEw',
  inputs: { LanguageId: integer<Language>() },
  outputs: {
    TechnicalBreak: boolean(),
    TechnicalBreakMessage: text(),
    /** Below the first one the app no longer works, below the second it recommends the newest one. */
    LeastVersion: text(),
    RecommendedVersion: text(),
    /** The systems that the newest version needs, such as 17. */
    NeededAndroid: integer(),
    NeedediOS: integer(),
  },
});

/** Asks whether a technical break is on and which versions may be used, and keeps the answer. */
export async function refreshTechnicalBreak(): Promise<void> {
  const answer = await CheckTechnicalBreak({ LanguageId: languageOf(currentLocale.value) });
  Zivrana.MaintenancePage.value = answer.TechnicalBreak;
  Zivrana.MaintenancePageMessage.value = answer.TechnicalBreakMessage;
  versions.Least.value = answer.LeastVersion;
  versions.Recommended.value = answer.RecommendedVersion;
  versions.NeededAndroid.value = answer.NeededAndroid;
  versions.NeedediOS.value = answer.NeedediOS;
}
