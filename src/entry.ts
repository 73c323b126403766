// First of all: both attach themselves to the app while they load. The first one brings pictures and
// the parts of the app that come on first use.
import 'expo';
import 'react-native-gesture-handler';
// Not only with the first screen: Android may start the app for its background connection alone.
import './startUp';
import { AppRegistry } from 'react-native';
import { App } from './App';

AppRegistry.registerComponent('Norvek', () => App);
