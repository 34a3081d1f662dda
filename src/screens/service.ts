/*
 * Declares the screens of the flow `BOK`, in which customers choose a topic, fill in a form and
 * look at what they have submitted. `Category`, `Subcategory` and `Form` each take an `ItemId` as
 * a long integer.
 */
import { backDestination } from '../runtime/navigation/backDestination.ts';
import { screen } from '../runtime/navigation/screen.ts';
import { boolean, integer, longInteger, text } from '../runtime/values/fields.ts';

const flow = 'BOK';

/**
 * These are the same destinations that `Type` takes as `BackDestination2`: whoever adds one here
 * has to add it there too, or it is lost on the way through `Type`.
 */
export const BOKMenu = screen('BOKMenu', {
  flow,
  inputs: { BackDestination: backDestination('More', 'Help') },
});

/** The topics that are offered first. */
export const Type = screen('Type', {
  flow,
  inputs: {
    BackDestination: backDestination('More', 'Help', 'BOKMenu', 'YourSubmissions'),
    /** Where `BOKMenu` leads back in its turn. */
    BackDestination2: backDestination('More', 'Help'),
  },
});

export const Category = screen('Category', { flow, inputs: { ItemId: longInteger() } });

export const Subcategory = screen('Subcategory', { flow, inputs: { ItemId: longInteger() } });

export const Form = screen('Form', {
  flow,
  inputs: { ItemId: longInteger(), ReceiptsId: text(), IsArchive: boolean() },
});

export const FormSaved = screen('FormSaved', { flow });

/** `From` says where the way back leads. */
export const YourSubmissions = screen('YourSubmissions', { flow, inputs: { From: integer() } });

export const Ticket = screen('Ticket', { flow, inputs: { Ticket_ID: longInteger() } });
