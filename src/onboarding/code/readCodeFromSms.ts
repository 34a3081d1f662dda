import { GetLocalFeatureToggleValue } from '../../common/toggles/GetLocalFeatureToggleValue.ts';
import { smsReader } from '../../platform/senses/smsReader.ts';
import { forShopperAt } from '../../runtime/work/run.ts';
import { logCodeStep } from './logCodeStep.ts';

const step = { Type: 'receivedSMS', Action: 'OnReady', isLate: true } as const;

/** Hands the code over as soon as the phone has read the SMS. Until then it can be typed. */
export async function readCodeFromSms(
  left: AbortSignal,
  at: string,
  handOver: (code: string) => Promise<unknown>,
): Promise<void> {
  const reader = GetLocalFeatureToggleValue('SMS_Autofill') ? await smsReader() : undefined;
  if (!reader) return logCodeStep({ ...step, Message: 'CheckSmsRetrieverAPI Is Not Available' });
  const { success, code, error } = await reader.listen(left);
  const Data = JSON.stringify(error);
  if (left.aborted) return logCodeStep({ ...step, Message: 'Recived code: semafor is closed', Data });
  // From here on the shopper waits, as after typing a code: so they are told of a failure.
  if (success) await forShopperAt(at, () => handOver(code));
  logCodeStep({ ...step, Message: 'Recived code', Data });
}
