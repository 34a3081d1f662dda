/*
 * Ties the screens of the customer service to the components that draw them. Each component stands
 * behind a dynamic import, so its module is loaded when the arrow function is called, not when
 * this one is evaluated.
 */
import { drawScreen } from '../runtime/screen.ts';
import { BOKMenu, Category, Form, FormSaved, Subcategory, Ticket, Type, YourSubmissions } from './screens.ts';

// `then` picks the named export out of the module.
drawScreen(BOKMenu, () => import('./topics/BOKMenu.tsx').then((module) => module.BOKMenu));
drawScreen(Type, () => import('./topics/Type.tsx').then((module) => module.Type));
drawScreen(Category, () => import('./topics/Category.tsx').then((module) => module.Category));
drawScreen(Subcategory, () => import('./topics/Subcategory.tsx').then((module) => module.Subcategory));
drawScreen(Form, () => import('./form/FormScreen.tsx').then((module) => module.FormScreen));
drawScreen(FormSaved, () => import('./form/FormSaved.tsx').then((module) => module.FormSaved));
drawScreen(YourSubmissions, () =>
  import('./tickets/YourSubmissions.tsx').then((module) => module.YourSubmissions),
);
drawScreen(Ticket, () => import('./tickets/TicketScreen.tsx').then((module) => module.TicketScreen));
