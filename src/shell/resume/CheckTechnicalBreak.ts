import type { Language } from '../../model/configuration/Language.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, integer, text } from '../../runtime/values/fields.ts';
import { Zivrana } from '../../store/Zivrana.ts';

export const CheckTechnicalBreak = serverCall('Zivrana/ActionCheckTechnicalBreak', {
  version: 'Dj2vNb8xK5aRt7qYm1ZhEw',
  inputs: { LanguageId: integer<Language>() },
  outputs: { TechnicalBreak: boolean(), TechnicalBreakMessage: text() },
});

/** Asks whether a technical break is on, and keeps the answer. */
export async function refreshTechnicalBreak(): Promise<void> {
  const answer = await CheckTechnicalBreak({ LanguageId: Zivrana.LanguageId.value });
  Zivrana.MaintenancePage.value = answer.TechnicalBreak;
  Zivrana.MaintenancePageMessage.value = answer.TechnicalBreakMessage;
}
