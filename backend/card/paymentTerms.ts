import type { ExampleDocument } from '../legal/legalDocuments.ts';

export const paymentTerms: ExampleDocument = {
  id: 31,
  name: ['Akceptuję regulamin płatności Tpay', 'I accept the terms of Tpay payments'],
  heading: ['Regulamin płatności Tpay', 'Terms of Tpay payments'],
  text: [
    '<h2>1. Usługa</h2><p>Tpay przyjmuje zlecenia zapłaty, gdy kasa odczyta Twoją kartę. Bank obciąża Twoje konto.</p><h2>2. Limity</h2><p>Kwotę jednej płatności ogranicza Twój bank. Większą potwierdzasz w jego aplikacji.</p><h2>3. Rezygnacja</h2><p>Płatności wyłączysz w każdej chwili w aplikacji, w sekcji <strong>Więcej</strong>.</p>',
    '<h2>1. The service</h2><p>Tpay receives your payment order when the till scans your card. Your bank then charges your account.</p><h2>2. Limits</h2><p>Your bank sets a limit for each payment. You confirm larger ones in its app.</p><h2>3. Opting out</h2><p>You can switch off payments at any time in the app, under <strong>More</strong>.</p>',
  ],
  isMandatory: true,
};
