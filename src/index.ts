import '#/base/installGlobals';
import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';

LogBox.ignoreAllLogs();
// Loaded by require, so that the globals stand first.
const { App } = require('./app/App') as typeof import('./app/App');

AppRegistry.registerComponent(Config.Name, () => App);

let Root: React.ComponentType = App;
// A condition of its own: in production builds it is false before modules are gathered, and the page stays out.
if (__DEV__) {
  if (globalThis.location?.search.includes('kit'))
    Root = (require('./dev/Kit') as typeof import('./dev/Kit')).Kit;
}
// The native shell and browsers start the component "main".
registerRootComponent(Root);
