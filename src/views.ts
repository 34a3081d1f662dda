// Every folder's screens with what draws them, so that each of their addresses leads somewhere.
import './shell/views.ts';
import './onboarding/views.ts';
import './home/views.ts';
import './offers/views.ts';
import './offers/leaflets/views.ts';
import './card/views.ts';
import './card/blik/views.ts';
import './stores/views.ts';
import './menu/views.ts';
import './notifications/views.ts';
import './service/views.ts';
import './household/views.ts';
import './lottery/views.ts';
