import '../../../simulator/testing/iosPhone';
import './updateTools.test';
