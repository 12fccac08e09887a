const { withAndroidManifest } = require('expo/config-plugins');

const CAMERA = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

/**
 * Google Play refuses builds that declare a permission twice: the Bluetooth library wants the location up to Android 11
 * only, and has a tag of its own for that. And it hides the app from whoever lacks what a permission stands for, here
 * from tablets without a camera at the back.
 */
module.exports = (config) =>
  withAndroidManifest(config, (config) => {
    const { manifest } = config.modResults;
    const isDeclared = ({ $ }) =>
      manifest['uses-permission'].some((other) => other.$['android:name'] === $['android:name']);
    manifest['uses-permission-sdk-23'] = manifest['uses-permission-sdk-23']?.filter((it) => !isDeclared(it));
    manifest['uses-feature'] = [
      ...(manifest['uses-feature'] ?? []),
      ...CAMERA.map((name) => ({ $: { 'android:name': name, 'android:required': 'false' } })),
    ];
    return config;
  });
