import DOMPurify, { type Config } from 'dompurify';

const svg = 'http://www.w3.org/2000/svg';

const settings: Config = {
  RETURN_DOM_FRAGMENT: true,
  ADD_TAGS: ['iframe'],
  ADD_ATTR: ['target', 'allowfullscreen', 'frameborder'],
  // As usual, and links that are marked to open outside the app.
  ALLOWED_URI_REGEXP: /^(?:(?:https?|mailto|tel|sms|external):|[^a-z]|[a-z+.-]+(?:[^a-z+.\-:]|$))/i,
};

/** A frame may show a video of another host; one of the app's own pages would act in the app's name. */
const isForeignPage = (address: string) => {
  const found = URL.parse(address);
  return found?.protocol === 'https:' && found.origin !== location.origin;
};

DOMPurify.addHook('uponSanitizeElement', (node, { tagName }) => {
  if (tagName === 'iframe' && !isForeignPage((node as Element).getAttribute('src') ?? ''))
    (node as Element).remove();
});

DOMPurify.addHook('uponSanitizeAttribute', (element, attribute) => {
  const isReference = element.namespaceURI === svg && /(^|:)href$/.test(attribute.attrName);
  if (isReference && !/^(#|data:image\/)/.test(attribute.attrValue)) attribute.keepAttr = false;
});

DOMPurify.addHook('afterSanitizeAttributes', (element) => {
  if (element.localName === 'iframe')
    element.setAttribute('sandbox', 'allow-scripts allow-same-origin allow-popups allow-presentation');
});

/** What may be shown of HTML or SVG that came from outside. Whatever is harmless stays as it is. */
export const cleanMarkup = (markup: string): DocumentFragment =>
  DOMPurify.sanitize(markup, settings) as unknown as DocumentFragment;
