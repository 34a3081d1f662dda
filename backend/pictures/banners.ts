/*
 * Gathers three lists of banners in one table, where the later list wins if names repeat.
 */
import { news } from '../messages/news.ts';
import { carousels } from '../offers/carousels.ts';
import { promotions } from '../offers/promotions.ts';
import type { Banner } from './banner.ts';

const all: Record<string, Banner> = { ...promotions, ...carousels, ...news };

/**
 * Names such as toString, which objects inherit, find nothing.
 */
export const findBanner = (name: string): Banner | undefined =>
  Object.hasOwn(all, name) ? all[name] : undefined;
