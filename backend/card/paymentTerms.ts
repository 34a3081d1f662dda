import type { ExampleDocument } from '../legal/legalDocuments.ts';

export const paymentTerms: ExampleDocument = {
  id: 31,
  name: ['Akceptuję regulamin płatności Tpay', 'I accept the terms of Tpay payments'],
  heading: ['Regulamin płatności Tpay', 'Terms of Tpay payments'],
  text: [
    '<h2>1. Usługa</h2><p>Tpay przyjmuje zlecenia zapłaty, gdy kasa odczyta Twoją kartę. Bank obciąża Twoje konto.</p><h2>2. Limity</h2><p>Kwotę jednej płatności ogranicza Twój bank. Większą potwierdzasz w jego aplikacji.</p><h2>3. Rezygnacja</h2><p>Płatności wyłączysz w każdej chwili w aplikacji, w sekcji <strong>Więcej</strong>.</p>',
    '<h2>1. The service</h2><p>Tpay takes your order to pay when the till reads your card. Your bank charges your account.</p><h2>2. Limits</h2><p>Your bank limits the amount of one payment. You confirm a larger one in its app.</p><h2>3. Leaving</h2><p>You can switch payments off at any time in the app, in the section <strong>More</strong>.</p>',
  ],
  isMandatory: true,
};
