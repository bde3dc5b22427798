import type { LinkingOptions, ParamListBase } from '@react-navigation/native';

/** A phone has no address to keep: the screens that are opened by a link listen for it themselves. */
export const linking: LinkingOptions<ParamListBase> | undefined = undefined;
