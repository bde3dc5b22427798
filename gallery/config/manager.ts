import { addons } from 'storybook/manager-api';

// Components are made for a tall screen: the panels stand beside them.
addons.setConfig({ layout: { panelPosition: 'right' } });
