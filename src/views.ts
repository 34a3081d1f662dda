// Every folder's screens with what draws them, so that each of their addresses leads somewhere.
import './shell/views.ts';
import './home/views.ts';
import './card/views.ts';
