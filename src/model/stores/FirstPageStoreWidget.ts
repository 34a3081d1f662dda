/** What the store chooser opens on. */
export const FirstPageStoreWidget = { List: 'List', Map: 'Map' } as const;
export type FirstPageStoreWidget = (typeof FirstPageStoreWidget)[keyof typeof FirstPageStoreWidget];
