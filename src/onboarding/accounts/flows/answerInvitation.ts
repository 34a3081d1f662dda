import { UserException } from '../../../runtime/work/exceptions.ts';
import { showFeedback } from '../../../runtime/work/feedback.ts';

/** The host may have taken the invitation back meanwhile. That keeps nobody from their account. */
export async function answerInvitation(IsAccept: boolean, send: () => Promise<unknown>): Promise<void> {
  try {
    await send();
  } catch (failure) {
    if (!(failure instanceof UserException)) throw failure;
    if (IsAccept) showFeedback(failure.message);
  }
}
