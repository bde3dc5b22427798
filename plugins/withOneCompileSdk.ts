import { CodeGenerator, type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

/** The library's own number is there by then, and Gradle has not worked with it yet. */
const SETTING = `subprojects { library ->
  library.plugins.withId('com.android.library') {
    library.androidComponents.finalizeDsl { it.compileSdk = rootProject.ext.compileSdkVersion }
  }
}`;

/**
 * All libraries compile against the project's Android SDK. The analytics' names an older one, with which the build stops
 * as soon as a library that it brings along asks for more.
 */
const withOneCompileSdk: ConfigPlugin = config =>
  withProjectBuildGradle(config, gradle => {
    const { contents } = CodeGenerator.mergeContents({
      src: gradle.modResults.contents,
      newSrc: SETTING,
      tag: 'one-compile-sdk',
      // From there on Gradle reads the libraries.
      anchor: /^apply plugin: "expo-root-project"/m,
      offset: 0,
      comment: '//',
    });
    gradle.modResults.contents = contents;
    return gradle;
  });

export default withOneCompileSdk;
