/** The simulated phone draws itself around the app. */
import '../simulator/browser/run';
