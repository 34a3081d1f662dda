import { answerInvitation, type Decision } from '../../../household/answerInvitation.ts';
import { hasLeft, UserException } from '../../../runtime/work/exceptions.ts';
import { showNews } from '../../../runtime/work/feedback.ts';
import { background } from '../../../runtime/work/run.ts';

/** The answer whose call has failed. It is sent again after the login. */
let open: Decision | undefined;

/**
 * Answers an invitation to a household before the login. A failure does not stop the sign-in: the back end does not
 * tell before the login who belongs to a household, so the answer is sent again after it.
 */
export async function answerBeforeLogin(decision: Decision, send: () => Promise<unknown>): Promise<void> {
  try {
    await send();
    open = undefined;
  } catch (failure) {
    if (hasLeft(failure)) throw failure;
    open = decision;
  }
}

/** Called when the back end has told anew what the customer has to answer. */
export function forgetOpenAnswer(): void {
  open = undefined;
}

export function answerAfterLogin(): void {
  const decision = open;
  if (!decision) return;
  open = undefined;
  background('answer the invitation', async () => {
    const news = await answerInvitation(decision).catch((failure) => {
      // After a lost connection, the home section asks again.
      if (failure instanceof UserException) return failure.message;
      throw failure;
    });
    if (news) showNews(news);
  });
}
