// Brings what loads the parts of the app that come on first use.
import 'expo';
/** The simulated phone draws itself around the app. */
import '../simulator/browser/run';
