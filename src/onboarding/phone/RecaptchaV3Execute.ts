import { FeedbackMessageWithCustomerEventsLogs } from '../../common/analytics/FeedbackMessageWithCustomerEventsLogs.ts';
import { captcha } from '../../platform/captcha.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type } from '../../runtime/work/feedback.ts';
import { trace } from '../../runtime/work/trace.ts';
import { settings } from '../../settings/settings.ts';
import { VQM_Onboarding_MCW } from '../VQM_Onboarding_MCW.ts';

const t = texts({
  'pl-PL': { failed: 'Nie udało się sprawdzić, że nie jesteś automatem. Spróbuj ponownie za chwilę.' },
  'en-001': { failed: 'We could not confirm that you are not a robot. Please try again in a moment.' },
});

/**
 * Gets a token which proves that a person is signing in. Undefined after a failure, of which the shopper has been told.
 */
export async function RecaptchaV3Execute(siteKey: string, ActionName: string): Promise<string | undefined> {
  try {
    const theme = VQM_Onboarding_MCW.RecaptchaThemeId.peek();
    const token = await (await captcha())?.execute(
      { script: settings.captchaScript, siteKey, theme },
      ActionName,
    );
    if (token) return token;
  } catch (failure) {
    trace('RecaptchaV3Execute', 'failed', failure);
  }
  FeedbackMessageWithCustomerEventsLogs(t.failed, FeedbackMessage_Type.Error);
  return undefined;
}
