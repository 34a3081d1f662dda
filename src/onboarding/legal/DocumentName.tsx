import './legal.css';

/** Keeps a word such as "e-mail" on one line. */
export const DocumentName = ({ name }: { name: string }) =>
  name.split(/(\S+-\S+)/).map((part, at) => (at % 2 ? <span class="unbroken">{part}</span> : part));
