import { Fragment, options } from 'preact';

/** Polish has many words of one letter, and no line of it ends in one. */
const words = /(?<![\p{L}\p{N}])([aiouwz]) /giu;

const keep = (text: string) => text.replace(words, '$1\u00a0');

/**
 * Binds each word of one letter to the next one wherever a text is drawn, whoever has written it. Texts themselves stay
 * as they are: they are compared, sent and read out.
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

/** The same for a text that comes as markup. */
export function keepLettersIn(markup: Node): void {
  const parts = document.createTreeWalker(markup, NodeFilter.SHOW_TEXT);
  while (parts.nextNode()) parts.currentNode.nodeValue = keep(parts.currentNode.nodeValue ?? '');
}
