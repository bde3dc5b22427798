import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';

// The least that the toolkit can show: what the app is measured against.
registerRootComponent(() => createElement(Text, null, 'Bare page'));
