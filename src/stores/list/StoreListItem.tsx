import { storeVariables } from '../data/location/storeVariables.ts';
import { OpeningHours } from '../details/OpeningHours.tsx';
import { distanceText } from '../distanceText.ts';
import type { ListedStore } from './listStores.ts';
import { MyStoreSticker } from './MyStoreSticker.tsx';

/** The content of a row in the store list. */
export function StoreListItem({ StoreItem }: { StoreItem: ListedStore }) {
  const { Street, City, Distance, IsDefault, OpeningTime, ClosingTime } = StoreItem;
  return (
    <>
      <span class="store-list-item">
        <b>{Street || City}</b>
        <span>{City}</span>
        <OpeningHours
          Date={storeVariables.OpeningHoursDate.value}
          OpenFrom={OpeningTime}
          OpenTo={ClosingTime}
        />
      </span>
      <span class="store-list-item-side">
        {Distance > 0 && <span>{distanceText(Distance)}</span>}
        {IsDefault && <MyStoreSticker />}
      </span>
    </>
  );
}
