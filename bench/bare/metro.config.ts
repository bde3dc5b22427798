import { createConfig } from '../../metro.config.ts';

export default createConfig(import.meta.dirname);
