/** The back end has not answered, or too late, or with something that cannot be read. */
export class CommunicationException extends Error {
  override name = 'CommunicationException';
}

/** The answer was lost: the back end may have done what it was asked. */
export class LostAnswer extends CommunicationException {
  override name = 'LostAnswer';

  /** Comes with the late answer, or when none can come any more. */
  readonly end: Promise<unknown>;

  constructor(message: string, end: Promise<unknown>, options?: ErrorOptions) {
    super(message, options);
    this.end = end;
  }
}

/** The back end knows no customer behind this phone. */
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

/** The answer is no longer wanted: the customer has signed out, or the shopper has gone on. */
export class OvertakenAnswer extends Error {
  override name = 'OvertakenAnswer';
}

/** Whether the customer has left for whom the work was done. The shopper is not told of such a failure. */
export const hasLeft = (failure: unknown) =>
  failure instanceof OvertakenAnswer || failure instanceof NotSignedInException;
