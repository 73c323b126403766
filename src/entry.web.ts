/** The simulated phone draws itself around the app. */
import 'expo'; // loads the parts of the app that come on first use
import '../simulator/browser/run';
