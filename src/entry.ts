// First of all: the gesture library attaches itself to the app while it loads.
import 'react-native-gesture-handler';
import { AppRegistry } from 'react-native';
import { App } from './App';

AppRegistry.registerComponent('Norvek', () => App);
