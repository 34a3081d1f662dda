// Every file that answers calls of the app, or sends something by itself.
import './activityLog.ts';
import './devices.ts';
