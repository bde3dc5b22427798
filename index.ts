import { registerRootComponent } from 'expo';
import { AppNavigator } from './src/scopes/App/AppNavigator';

registerRootComponent(AppNavigator);
