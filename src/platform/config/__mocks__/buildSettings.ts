import config from '../../../../app.config';
import type { BuildSettings } from '../../contracts';

/** The values that a build has by default. */
export const buildSettings: BuildSettings = config.extra?.settings;
