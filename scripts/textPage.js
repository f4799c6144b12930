import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';

/** What `npm run bench` compares the app with: the smallest page that React Native can draw. */
registerRootComponent(() => createElement(Text, { testID: 'text' }, 'Velquo'));
