import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const PERMISSION = 'android.permission.WRITE_EXTERNAL_STORAGE';
const ANDROID_9 = '28';

/** Up to Android 9 the picture picker's camera needs to write to the storage; later phones are not asked for it. */
const withCameraStorage: ConfigPlugin = config =>
  withAndroidManifest(config, android => {
    const { manifest } = android.modResults;
    const limited = {
      'android:name': PERMISSION,
      'android:maxSdkVersion': ANDROID_9,
      // Libraries ask for it with a higher limit, or with none, which would win.
      'tools:node': 'replace',
    };
    const others = (manifest['uses-permission'] ?? []).filter(({ $ }) => $['android:name'] !== PERMISSION);
    manifest['uses-permission'] = [...others, { $: limited }];
    return android;
  });

export default withCameraStorage;
