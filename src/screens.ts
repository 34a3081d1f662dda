// Every folder's screens, so that each of their addresses leads somewhere.
import './home/screens.ts';
