import { Fragment, options } from 'preact';

/** Polish words of one letter. No line should end in one of them. */
const words = /(?<![\p{L}\p{N}])([aiouwz]) /giu;

/** The hyphens of "e-mail" and "SMS-a": no line should end with the first letter, nor begin with a mere ending. */
const hyphens = /(?<=(?<!\p{L})\p{L})-(?=\p{L})|(?<=\p{L})-(?=\p{L}{1,2}(?!\p{L}))/gu;

const keep = (text: string) => text.replace(words, '$1\u00a0').replace(hyphens, '-\u2060');

/**
 * Keeps words of one letter beside the next word, and short parts of a word together, in every text that Preact
 * draws. The texts themselves are not changed, because they are compared, sent and read out.
 */
export function keepLetters(): void {
  const { vnode: next } = options;
  options.vnode = (vnode) => {
    const { type, props } = vnode;
    if (typeof type === 'string' || type === Fragment) {
      const { children } = props;
      if (typeof children === 'string') props.children = keep(children);
      else if (Array.isArray(children))
        props.children = children.map((child) => (typeof child === 'string' ? keep(child) : child));
    }
    next?.(vnode);
  };
}

/** The same for received markup. */
export function keepLettersIn(markup: Node): void {
  const parts = document.createTreeWalker(markup, NodeFilter.SHOW_TEXT);
  while (parts.nextNode()) parts.currentNode.nodeValue = keep(parts.currentNode.nodeValue ?? '');
}
