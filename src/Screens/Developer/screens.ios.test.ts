import '../../../simulator/testing/iosPhone';
import './deviceTools.test';
import './debugSettings.test';
import './Rudi360ra/hooksSample.test';
