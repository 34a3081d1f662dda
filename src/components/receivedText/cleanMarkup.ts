import DOMPurify, { type Config } from 'dompurify';
import { urlOf } from '../../runtime/values/urlOf.ts';

const svg = 'http://www.w3.org/2000/svg';

const settings: Config = {
  RETURN_DOM_FRAGMENT: true,
  ADD_TAGS: ['iframe'],
  ADD_ATTR: ['target', 'allowfullscreen', 'frameborder'],
  // A form could lead away from the app, and a popover or a modal dialog would lie over everything in it.
  FORBID_TAGS: ['form'],
  FORBID_ATTR: ['popover', 'popovertarget', 'command', 'commandfor'],
  // The library's default, and `external:`, which marks links that open outside the app.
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

/**
 * The `name` and `id` of these become properties of `document` or of the form around them, and could hide real ones.
 */
const nameGivers = 'img, object, embed, iframe, form, button, fieldset, input, output, select, textarea';

/**
 * An element's name also becomes a property of the window, unless there is one. Scripts look there for each other: what
 * is not there yet stays undefined for them.
 */
function keepOffWindow(name: string): void {
  if (!(name in window)) Object.assign(window, { [name]: undefined });
}

DOMPurify.addHook('uponSanitizeAttribute', (element, attribute) => {
  if (/^(id|name)$/.test(attribute.attrName)) {
    keepOffWindow(attribute.attrValue);
    // On other elements any id is harmless: a chapter may be called "cookie" or "title".
    if (!element.matches(nameGivers)) attribute.forceKeepAttr = true;
  }
  const isReference = element.namespaceURI === svg && /(^|:)href$/.test(attribute.attrName);
  if (isReference && !/^(#|data:image\/)/.test(attribute.attrValue)) attribute.keepAttr = false;
});

DOMPurify.addHook('afterSanitizeAttributes', (element) => {
  if (element.localName === 'iframe')
    element.setAttribute('sandbox', 'allow-scripts allow-same-origin allow-popups allow-presentation');
});

/** Keeps only style rules and media queries: `@font-face` and `@keyframes` would hold in the whole app. */
const rulesIn = (rules: CSSRuleList): string =>
  Array.from(rules, (rule) => {
    if (rule instanceof CSSStyleRule) return rule.cssText;
    return rule instanceof CSSMediaRule ? `@media ${rule.media.mediaText} { ${rulesIn(rule.cssRules)} }` : '';
  })
    .filter(Boolean)
    .join(' ');

/** Limits the markup's styles to the element that it is put into, so that they do not change the whole app. */
function keepStylesIn(markup: DocumentFragment): void {
  const styles = [...markup.querySelectorAll('style')];
  if (!styles.length) return;
  const sheet = new CSSStyleSheet();
  // The browser parses and writes the rules anew, so a surplus bracket cannot end the scope.
  sheet.replaceSync(styles.map(({ textContent }) => textContent).join('\n'));
  for (const style of styles) style.remove();
  const scoped = document.createElement('style');
  scoped.textContent = `@scope { ${rulesIn(sheet.cssRules)} }`;
  markup.append(scoped);
}

/** Removes from received HTML or SVG what could act or change the app. Everything else stays as it is. */
export function cleanMarkup(markup: string): DocumentFragment {
  const clean = DOMPurify.sanitize(markup, settings) as unknown as DocumentFragment;
  keepStylesIn(clean);
  return clean;
}
