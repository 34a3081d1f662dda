/*
 * Pairs each of nine screens with the component that draws it. The pairs are made as a side effect
 * of loading the module, since it exports nothing. What `drawScreen` gets is a function with a
 * dynamic import, so a component's code is asked for only once that function is called, and the
 * named export is then picked out of the loaded module.
 */
import { drawScreen } from '../runtime/screen.ts';
import {
  ActionPage,
  CarouselList,
  KippletsSuccess,
  ProductListMayInterestYou,
  ScanProduct,
  ScanScreen,
  ShakeIt,
  SppPage,
  Vidi4ZozProductList,
} from './screens.ts';

drawScreen(SppPage, () => import('./pages/SppPage.tsx').then((module) => module.SppPage));
drawScreen(ActionPage, () => import('./pages/ActionPage.tsx').then((module) => module.ActionPage));
drawScreen(ProductListMayInterestYou, () =>
  import('./lists/ProductListMayInterestYou.tsx').then((module) => module.ProductListMayInterestYou),
);
drawScreen(Vidi4ZozProductList, () =>
  import('./lists/Vidi4ZozProductList.tsx').then((module) => module.Vidi4ZozProductList),
);
drawScreen(CarouselList, () => import('./lists/CarouselList.tsx').then((module) => module.CarouselList));
drawScreen(ScanScreen, () => import('./scanner/ScanScreen.tsx').then((module) => module.ScanScreen));
drawScreen(ScanProduct, () => import('./scanner/ScanProduct.tsx').then((module) => module.ScanProduct));
drawScreen(ShakeIt, () => import('./shake/ShakeIt.tsx').then((module) => module.ShakeIt));
drawScreen(KippletsSuccess, () =>
  import('./shake/KippletsSuccess.tsx').then((module) => module.KippletsSuccess),
);
