import './legal.css';

/** No new line begins inside of a word such as "e-mail". */
export const DocumentName = ({ name }: { name: string }) =>
  name.split(/(\S+-\S+)/).map((part, at) => (at % 2 ? <span class="unbroken">{part}</span> : part));
