import { signal } from '@preact/signals';
import { useState } from 'preact/hooks';
import { currentPlace } from '../../../runtime/navigation/navigation.ts';

const search = {
  IsSearchMode: signal(false),
  SearchKeyword: signal(''),
  /** The category that the shopper has chosen; 0 for all. Undefined before the first choice. */
  chosenCategory: signal<number | undefined>(),
};

/** A search begins anew with its screen, except for whoever comes back from an offer that it has found. */
export function useLeafletSearch() {
  useState(() => {
    if (currentPlace.peek()?.isReturn) return;
    search.IsSearchMode.value = false;
    search.SearchKeyword.value = '';
    search.chosenCategory.value = undefined;
  });
  return search;
}
