// Every folder's screens, so that each of their addresses leads somewhere.
import './shell/screens.ts';
import './home/screens.ts';
