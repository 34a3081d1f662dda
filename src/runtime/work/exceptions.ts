/** No answer, a late one, or one that is no answer. */
export class CommunicationException extends Error {
  override name = 'CommunicationException';
}

/** Nobody has heard what the back end says: it may have done what it was asked. */
export class LostAnswer extends CommunicationException {
  override name = 'LostAnswer';

  /** Comes with the late answer, or when none can come any more. */
  readonly end: Promise<unknown>;

  constructor(message: string, end: Promise<unknown>, options?: ErrorOptions) {
    super(message, options);
    this.end = end;
  }
}

/** The back end knows nobody behind this phone. */
export class NotSignedInException extends Error {
  override name = 'NotSignedInException';
}

/** A failure with a text for the shopper. Its name tells whose it is, such as `Zivrana.CustomerError`. */
export class UserException extends Error {
  constructor(name: string, message: string, options?: ErrorOptions) {
    super(message, options);
    this.name = name;
  }
}

/** The answer belongs to somebody who has left meanwhile. Nobody waits for it any more. */
export class OvertakenAnswer extends Error {
  override name = 'OvertakenAnswer';
}

/** Nobody is there any more for whom the work was done: that is an end, and nothing to tell a shopper. */
export const hasLeft = (failure: unknown) =>
  failure instanceof OvertakenAnswer || failure instanceof NotSignedInException;
