import { facility } from '../facility.ts';

/** Runs a container of the marketing's own tags in the app's page. */
export interface TagManager {
  /** Loads the container and gives the page its data layer. */
  addHeadScript(containerId: string): void;
  /** Puts the container's frame at the beginning of the page, for where no script runs. */
  addBodyFrame(containerId: string): void;
}

declare global {
  /** Where the page tells the tag manager what happens. It is there once a container is loaded. */
  var dataLayer: object[] | undefined;
}

export const tellTagManager = (event: object) => globalThis.dataLayer?.push(event);

const host = 'https://www.googletagmanager.com';

/** The ids of the examples are no real ones. */
const isContainer = (id: string) => /^GTM-[A-Z0-9]+$/.test(id);

const tagManagerOfThePage: TagManager = {
  addHeadScript: (id) => {
    if (!isContainer(id)) return;
    globalThis.dataLayer = [{ 'gtm.start': Date.now(), event: 'gtm.js' }];
    const script = Object.assign(document.createElement('script'), {
      async: true,
      src: `${host}/gtm.js?id=${id}`,
    });
    document.head.append(script);
  },
  addBodyFrame: (id) => {
    if (!isContainer(id)) return;
    const frame = document.createElement('noscript');
    // As a text: an element in here would be loaded although scripts run.
    frame.textContent = `<iframe src="${host}/ns.html?id=${id}" hidden></iframe>`;
    document.body.prepend(frame);
  },
};

/** The native shell's page loads a container like any page. */
export const tagManager = facility<TagManager>('TagManager', {
  native: async () => tagManagerOfThePage,
  browser: () => tagManagerOfThePage,
});
