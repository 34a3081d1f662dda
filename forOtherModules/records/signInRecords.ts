/*
 * Declares the records for registering a customer and for a JSON Web Token with the result of its
 * validation.
 */
import { single } from '../../src/model/wrapper.ts';
import { boolean, date, dateTime, integer, list, required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

/** Not the customer service's record of this name. */
export const NewCustomerRec = record('VQM_Users_Auth_Lib.NewCustomerRec', {
  VuzireGuid: text(),
  FirstName: required(text()),
  LastName: required(text()),
  PhoneNumber: required(text()),
  Email: required(text()),
  DateOfBirth: required(date()),
});

export const JWT_Claim = record('JWT_Claim', { Key: text(), Value: text() });

/**
 * Expiration, NotBefore and IssuedAt are date-times here, although a JWT states them as seconds
 * since 1970.
 */
export const JWTTokenRec = record('JWTTokenRec', {
  TokenId: text(),
  Issuer: text(),
  Subject: text(),
  Audience: text(),
  Expiration: dateTime(),
  NotBefore: dateTime(),
  IssuedAt: dateTime(),
  Claims: list(JWT_Claim),
  PlainToken: text(),
});

/**
 * Keeps the token beside the verdict, so a reader has to look at IsValid before using the claims.
 */
export const ValidatedJWTTokenRec = record('ValidatedJWTTokenRec', {
  JWTToken: JWTTokenRec,
  IsValid: boolean(),
  ResultMessage: text(),
});

export const ChallangeRec = single('ChallangeRec', { Number: integer() });
