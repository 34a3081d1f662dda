/** No answer, a late one, or one that is no answer. */
export class CommunicationException extends Error {
  override name = 'CommunicationException';
}

/** The back end knows nobody behind this phone. */
export class NotSignedInException extends Error {
  override name = 'NotSignedInException';
}

/** A failure with a text for the shopper. Its name tells whose it is, such as `Zivrana.CustomerError`. */
export class UserException extends Error {
  constructor(name: string, message: string) {
    super(message);
    this.name = name;
  }
}

/** The answer belongs to somebody who has left meanwhile. Nobody waits for it any more. */
export class OvertakenAnswer extends Error {
  override name = 'OvertakenAnswer';
}
