import { answerInvitation, type Decision } from '../../../household/answerInvitation.ts';
import { hasLeft, UserException } from '../../../runtime/work/exceptions.ts';
import { showNews } from '../../../runtime/work/feedback.ts';
import { background } from '../../../runtime/work/run.ts';

/** An answer of which nobody knows what has come of it. */
let open: Decision | undefined;

/**
 * Answers an invitation on the way in. That keeps nobody from their account: before the login the back end does not tell
 * who belongs to a household, so after a failure the answer is given once more behind it.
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

/** The back end has said anew what is to be answered. */
export function forgetOpenAnswer(): void {
  open = undefined;
}

export function answerAfterLogin(): void {
  const decision = open;
  if (!decision) return;
  open = undefined;
  background('answer the invitation', async () => {
    const news = await answerInvitation(decision).catch((failure) => {
      // Without a connection, the home section goes on asking.
      if (failure instanceof UserException) return failure.message;
      throw failure;
    });
    if (news) showNews(news);
  });
}
