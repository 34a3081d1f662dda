import { type Language, languageOf } from '../../model/configuration/Language.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, integer, text } from '../../runtime/values/fields.ts';
import { currentLocale } from '../../runtime/values/texts.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { toBreak } from '../breaks/notices.ts';

export const CheckTechnicalBreak = serverCall('Zivrana/ActionCheckTechnicalBreak', {
  inputs: { LanguageId: integer<Language>() },
  outputs: { TechnicalBreak: boolean(), TechnicalBreakMessage: text() },
});

/** False at every start: the stored answer may be out of date. */
let isAnswered = false;

/** Whether there may be a technical break, as far as the app knows. */
export const mayBeBreak = () => !isAnswered || Zivrana.MaintenancePage.value;

/** Asks whether a technical break is on, and leads to its notice. */
export async function lookForBreak(): Promise<Way | undefined> {
  const answer = await CheckTechnicalBreak({ LanguageId: languageOf(currentLocale.value) });
  isAnswered = true;
  Zivrana.MaintenancePage.value = answer.TechnicalBreak;
  Zivrana.MaintenancePageMessage.value = answer.TechnicalBreakMessage;
  return answer.TechnicalBreak ? toBreak() : undefined;
}
