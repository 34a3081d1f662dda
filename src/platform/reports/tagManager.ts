import { facility } from '../facility.ts';

/** Runs a container of the marketing's own tags in the app's page. */
export interface TagManager {
  /** Loads the container and gives the page its data layer. */
  addHeadScript(containerId: string): void;
  /** Puts the container's frame at the beginning of the page, for where no script runs. */
  addBodyFrame(containerId: string): void;
}

export const tagManager = facility<TagManager>('TagManager');

declare global {
  /** Where the page tells the tag manager what happens. It is there once a container is loaded. */
  var dataLayer: object[] | undefined;
}
