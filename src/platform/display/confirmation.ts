import { facility } from '../facility.ts';

export interface Question {
  title: string;
  message: string;
  /** The answers as the dialog's buttons have them. */
  no: string;
  yes: string;
}

/** The phone's own dialog for a question. Closing it means no. */
export interface Confirmation {
  ask(question: Question): Promise<boolean>;
}

export const confirmation = facility<Confirmation>('Confirmation', {
  native: async () => {
    const { Dialog } = await import('@capacitor/dialog');
    return {
      ask: async ({ title, message, no, yes }) =>
        (await Dialog.confirm({ title, message, cancelButtonTitle: no, okButtonTitle: yes })).value,
    };
  },
});
