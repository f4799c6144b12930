import '#/base/installGlobals';
import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';

LogBox.ignoreAllLogs();
// Loaded by require, so that the globals stand first.
const { App } = require('./app/App') as typeof import('./app/App');

AppRegistry.registerComponent(Config.Name, () => App);
// The native shell and browsers start the component "main".
registerRootComponent(App);
