const { withAndroidManifest } = require('expo/config-plugins');

const REQUEST = 'android.bluetooth.adapter.action.REQUEST_ENABLE';

/**
 * Some phones with Android 12 still ask for the permissions that libraries give up there. On some, another app asks
 * whether Bluetooth may be turned on, and the app has to name what it wants of others.
 */
module.exports = (config) =>
  withAndroidManifest(config, (config) => {
    const { manifest } = config.modResults;
    manifest.$['xmlns:tools'] = 'http://schemas.android.com/tools';
    const names = ['BLUETOOTH', 'BLUETOOTH_ADMIN'].map((name) => `android.permission.${name}`);
    manifest['uses-permission'] = [
      ...(manifest['uses-permission'] ?? []).filter(({ $ }) => !names.includes($['android:name'])),
      ...names.map((name) => ({ $: { 'android:name': name, 'tools:remove': 'android:maxSdkVersion' } })),
    ];
    const intent = [{ action: [{ $: { 'android:name': REQUEST } }] }];
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return config;
  });
