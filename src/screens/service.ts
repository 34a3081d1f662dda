import { screen } from '../runtime/navigation/screen.ts';
import { boolean, integer, longInteger, text } from '../runtime/values/fields.ts';

const flow = 'BOK';

export const BOKMenu = screen('BOKMenu', { flow, inputs: { BackDestination: text() } });

/** The topics that are offered first. `BackDestination2` is where `BOKMenu` leads back, when it was there before. */
export const Type = screen('Type', { flow, inputs: { BackDestination: text(), BackDestination2: text() } });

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
