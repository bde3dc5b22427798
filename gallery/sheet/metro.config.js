const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.watchFolders = [path.join(__dirname, '..', '..')];
// The server finds nothing outside this folder that is fetched later: the phones have all languages at once.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name, name.endsWith('/languages.generated') ? 'ios' : platform);
module.exports = config;
