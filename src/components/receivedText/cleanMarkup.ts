import DOMPurify, { type Config } from 'dompurify';
import { urlOf } from '../../runtime/values/urlOf.ts';

const svg = 'http://www.w3.org/2000/svg';

const settings: Config = {
  RETURN_DOM_FRAGMENT: true,
  ADD_TAGS: ['iframe'],
  ADD_ATTR: ['target', 'allowfullscreen', 'frameborder'],
  // A form would lead away from the app, and a popover lies over everything in it.
  FORBID_TAGS: ['form'],
  FORBID_ATTR: ['popover'],
  // As usual, and links that are marked to open outside the app.
  ALLOWED_URI_REGEXP: /^(?:(?:https?|mailto|tel|sms|external):|[^a-z]|[a-z+.-]+(?:[^a-z+.\-:]|$))/i,
};

/** A frame may show a video of another host; one of the app's own pages would act in the app's name. */
const isForeignPage = (address: string) => {
  const found = urlOf(address);
  return found?.protocol === 'https:' && found.origin !== location.origin;
};

DOMPurify.addHook('uponSanitizeElement', (node, { tagName }) => {
  if (tagName === 'iframe' && !isForeignPage((node as Element).getAttribute('src') ?? ''))
    (node as Element).remove();
});

/** Their names become properties of the page or of the form around them, in place of its own. */
const nameGivers = 'img, object, embed, iframe, form, button, fieldset, input, output, select, textarea';

DOMPurify.addHook('uponSanitizeAttribute', (element, attribute) => {
  // A chapter may be called "cookie" or "title".
  if (/^(id|name)$/.test(attribute.attrName) && !element.matches(nameGivers)) attribute.forceKeepAttr = true;
  const isReference = element.namespaceURI === svg && /(^|:)href$/.test(attribute.attrName);
  if (isReference && !/^(#|data:image\/)/.test(attribute.attrValue)) attribute.keepAttr = false;
});

DOMPurify.addHook('afterSanitizeAttributes', (element) => {
  if (element.localName === 'iframe')
    element.setAttribute('sandbox', 'allow-scripts allow-same-origin allow-popups allow-presentation');
});

/** Only rules for elements: names of fonts and movements would hold in the whole app. */
const rulesIn = (rules: CSSRuleList): string =>
  Array.from(rules, (rule) => {
    if (rule instanceof CSSStyleRule) return rule.cssText;
    return rule instanceof CSSMediaRule ? `@media ${rule.media.mediaText} { ${rulesIn(rule.cssRules)} }` : '';
  })
    .filter(Boolean)
    .join(' ');

/** Without a scope, its styles would change the whole app. Now they end at the element that the markup is put into. */
function keepStylesIn(markup: DocumentFragment): void {
  const styles = [...markup.querySelectorAll('style')];
  if (!styles.length) return;
  const sheet = new CSSStyleSheet();
  // Read and written anew, no bracket too many can end the scope.
  sheet.replaceSync(styles.map(({ textContent }) => textContent).join('\n'));
  for (const style of styles) style.remove();
  const scoped = document.createElement('style');
  scoped.textContent = `@scope { ${rulesIn(sheet.cssRules)} }`;
  markup.append(scoped);
}

/** What may be shown of HTML or SVG that came from outside. Whatever is harmless stays as it is. */
export function cleanMarkup(markup: string): DocumentFragment {
  const clean = DOMPurify.sanitize(markup, settings) as unknown as DocumentFragment;
  keepStylesIn(clean);
  return clean;
}
