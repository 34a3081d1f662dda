import './legal.css';

/** Keeps a word such as "e-mail" on one line, and a word of one letter before it: `keepLetters` sees what is in an element. */
export const DocumentName = ({ name }: { name: string }) => (
  <>{name.split(/(\S+-\S+)/).map((part, at) => (at % 2 ? <span class="unbroken">{part}</span> : part))}</>
);
