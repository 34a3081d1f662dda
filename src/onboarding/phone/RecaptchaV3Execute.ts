import { FeedbackMessageWithCustomerEventsLogs } from '../../common/analytics/FeedbackMessageWithCustomerEventsLogs.ts';
import { captcha } from '../../platform/captcha.ts';
import { FeedbackMessage_Type } from '../../runtime/work/feedback.ts';
import { VQM_Onboarding_MCW } from '../VQM_Onboarding_MCW.ts';

/**
 * Gets a token that proves a person at work; an empty one where the phone has no captcha. Undefined when it
 * failed, which the shopper has been told.
 */
export async function RecaptchaV3Execute(siteKey: string, ActionName: string): Promise<string | undefined> {
  try {
    const theme = VQM_Onboarding_MCW.RecaptchaThemeId.peek();
    return (await (await captcha())?.execute({ siteKey, theme }, ActionName)) ?? '';
  } catch (failure) {
    FeedbackMessageWithCustomerEventsLogs((failure as Error).message, FeedbackMessage_Type.Error);
    return undefined;
  }
}
