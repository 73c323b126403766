/** In a browser the app runs on the simulated phone. */
import '../../simulator/browser/install';
