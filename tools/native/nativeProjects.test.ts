import { spawnSync } from 'node:child_process';
import {
  cpSync,
  globSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { modifyConfigAsync } from '@expo/config';
import plist from '@expo/plist';
import { AndroidConfig } from 'expo/config-plugins';
import semver from 'semver';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import appSettings from '../../app.json';

/**
 * This host and the id below go into the `.env.local` of the copy, so finding them in generated
 * files shows that the builder's settings got there.
 */
const CLOUD = 'cloud.example';
const OWN_ID = 'org.example.linvo';
const project = mkdtempSync(join(tmpdir(), 'linvo-native-'));
const fileOf = (path: string) => readFileSync(join(project, path), 'utf8');
const iosFile = (name: string) =>
  plist.parse(fileOf(`ios/OrvantaLinvoMesh/${name}`)) as Record<string, unknown>;

type Attributes = Record<string, string | undefined>;
interface Tag {
  $: Attributes;
}
interface Filter {
  action?: Tag[];
  data?: Tag[];
}
/**
 * Empty until `beforeAll` has read the generated manifest, so it can be used inside tests, but not
 * in the tables of `test.each`, which are made earlier.
 */
let manifest: {
  queries: { intent: { action: Tag[] }[] }[];
  'uses-permission': Tag[];
  'uses-permission-sdk-23'?: Tag[];
  'uses-feature': Tag[];
  application: { $: Attributes; activity: { 'intent-filter': Filter[] }[] }[];
};

beforeAll(async () => {
  for (const name of [
    'app.config.js',
    'app.json',
    'package.json',
    'package-lock.json',
    'assets',
    'public',
    'tools',
    'src/i18n',
    'src/platform/native',
  ])
    cpSync(name, join(project, name), { recursive: true });
  cpSync('public/firmware', join(project, 'firmware'), { recursive: true });
  // A link spares copying the packages, and `--no-install` below keeps the prebuild from
  // installing any through it.
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'));
  writeFileSync(
    join(project, '.env.local'),
    `LINVO_APP_ID=${OWN_ID}\nEXPO_PUBLIC_CLOUD_URL=https://${CLOUD}/\n`,
  );
  runInProject(resolve('node_modules/expo/bin/cli'), 'prebuild', '--no-install');
  const path = join(project, 'android/app/src/main/AndroidManifest.xml');
  ({ manifest } = (await AndroidConfig.Manifest.readAndroidManifestAsync(path)) as unknown as {
    manifest: typeof manifest;
  });
}, 300_000);

/**
 * Runs a script with the Node that runs the tests. `spawnSync` doesn't throw when the script
 * fails, so the status is checked here, with the script's error output as the message.
 */
function runInProject(...command: string[]) {
  const { status, stderr } = spawnSync(process.execPath, command, {
    cwd: project,
    encoding: 'utf8',
    env: {
      ...process.env,
      // In tests, nobody's `.env.local` counts.
      NODE_ENV: 'production',
      CI: '1',
      EXPO_NO_TELEMETRY: '1',
      ANDROID_HOME: join(project, 'sdk'),
    },
  });
  expect(status, stderr).toBe(0);
}

afterAll(() => rmSync(project, { recursive: true, force: true }));

/** Whether Android offers the app for an address, as its versions before 12 compare it with the filters of the page. */
function opensOnAndroid(address: string, type?: string): boolean {
  const { protocol, host, pathname } = new URL(address);
  // Only the first activity is looked at, so the filters have to be on that one.
  const filters = manifest.application[0]!.activity[0]!['intent-filter'];
  return filters.some(({ action, data = [] }) => {
    // Android puts the `data` tags of a filter together: a scheme in one and a host in another
    // count as a pair. So values are gathered over all tags, and those without the attribute add
    // nothing.
    const valuesOf = (name: string) => data.flatMap(({ $ }) => $[`android:${name}`] ?? []);
    const types = valuesOf('mimeType');
    const hosts = valuesOf('host');
    // One boolean for each path rule. A pattern `/.*\\.linvo` becomes `^/[^.]*\.linvo$`, which
    // takes `/home.linvo` but not `/home.1.linvo`: names with more points need patterns with more
    // points.
    const paths = [
      ...valuesOf('pathPrefix').map((start) => pathname.startsWith(start)),
      // What stands for anything ends before the first point.
      ...valuesOf('pathPattern').map((pattern) =>
        new RegExp(`^${pattern.replaceAll('.*\\\\.', '[^.]*\\.')}$`).test(pathname),
      ),
    ];
    // All conditions have to hold within one filter. An address with a type needs a filter that
    // names types, and one without needs a filter that names none. A filter without hosts or paths
    // takes any. `protocol` ends in a colon, which the scheme in the manifest lacks.
    return (
      action?.[0]?.$['android:name'] === 'android.intent.action.VIEW' &&
      valuesOf('scheme').includes(protocol.slice(0, -1)) &&
      (type ? types.includes(type) || types.includes('*/*') : types.length === 0) &&
      (hosts.length === 0 || hosts.includes('*') || hosts.includes(host)) &&
      (paths.length === 0 || paths.includes(true))
    );
  });
}

test.each([
  ['content://mail/attachments/1', 'text/plain', true],
  ['content://mail/attachments/1', 'application/octet-stream', true],
  ['content://files/com.example.mail/home.1.linvo', 'application/x-linvo', true],
  ['content://photos/1', 'image/png', false],
  [`https://${CLOUD}/auth-backend/self-service/verification?code=1`, undefined, true],
  [`https://${CLOUD}/oauth2/link?code=1`, undefined, true],
  [`https://${CLOUD}/terms`, undefined, false],
  ['https://elsewhere.example/oauth2/link', undefined, false],
])('%s of the type %s opens the app on Android: %s', (address, type, opens) => {
  expect(opensOnAndroid(address, type)).toBe(opens);
});

test('network files and links of the cloud open the app on iPhones, and it may know their Wi-Fi', () => {
  const info = iosFile('Info.plist');
  // Further keys may be there, but arrays have to match in length: a second document type or
  // background mode fails the test.
  expect(info).toMatchObject({
    CFBundleDocumentTypes: [{ LSItemContentTypes: ['de.orvanta.app.linvo.mesh.network'] }],
    UTExportedTypeDeclarations: [
      {
        UTTypeIdentifier: 'de.orvanta.app.linvo.mesh.network',
        UTTypeTagSpecification: { 'public.filename-extension': ['linvo'] },
      },
    ],
    UIBackgroundModes: ['bluetooth-central'],
  });
  expect(iosFile('OrvantaLinvoMesh.entitlements')).toMatchObject({
    'com.apple.developer.associated-domains': [`applinks:${CLOUD}`],
    'com.apple.developer.networking.wifi-info': true,
  });
});

test('the app asks for what it needs, and says why', () => {
  // The mark `tools:node="remove"` makes the Android build drop a permission, even if a library
  // asks for it.
  const removed = manifest['uses-permission'].filter(({ $ }) => $['tools:node'] === 'remove');
  const removedNames = removed.map(({ $ }) => $['android:name']);
  // The prebuild doesn't merge the libraries' manifests; Gradle does that later. The test adds
  // them up itself, so that it sees what the finished app will ask for.
  const libraries = globSync(
    '{node_modules/{*,@*/*},src/platform/native/*}/android/src/main/AndroidManifest.xml',
  );
  const ofLibraries = libraries.flatMap((path) =>
    [...readFileSync(path, 'utf8').matchAll(/<uses-permission\s+android:name="(.*?)"/g)].map(
      ([, name]) => name!,
    ),
  );
  const asked = new Set([...manifest['uses-permission'].map(({ $ }) => $['android:name']!), ...ofLibraries]);
  const names = [...asked].filter((name) => !removedNames.includes(name));
  // The list is exact, so a library that brings a new permission fails here until somebody adds it
  // with a reason or removes it. Names outside `android.permission.` keep their full length.
  expect(names.map((name) => name.replace('android.permission.', '')).sort()).toEqual([
    // The name of the phone's Wi-Fi, for a gateway. Before Android 12, Bluetooth needs it, too.
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'ACCESS_NETWORK_STATE',
    'ACCESS_WIFI_STATE',
    'BLUETOOTH',
    'BLUETOOTH_ADMIN',
    'BLUETOOTH_ADVERTISE',
    'BLUETOOTH_CONNECT',
    'BLUETOOTH_SCAN',
    'CAMERA',
    // A firmware upload goes on without the app, and shows how far it is.
    'FOREGROUND_SERVICE',
    'FOREGROUND_SERVICE_CONNECTED_DEVICE',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'READ_EXTERNAL_STORAGE',
    'VIBRATE',
    // Somebody who puts the phone away doesn't stop what the app is telling devices.
    'WAKE_LOCK',
    'WRITE_EXTERNAL_STORAGE',
  ]);
  const reasons = Object.entries(iosFile('Info.plist')).filter(([key]) => key.endsWith('UsageDescription'));
  expect(reasons.map(([key]) => key).sort()).toEqual([
    'NSBluetoothAlwaysUsageDescription',
    'NSCameraUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    // The App Store wants it of each build whose libraries could record.
    'NSMicrophoneUsageDescription',
  ]);
  // The libraries' own texts say nothing, and Xcode's name of the product is no name for people.
  for (const [, reason] of reasons) expect(reason).toMatch(/^Linvo Mesh /);
});

test('Google Play takes the build, and offers it to tablets with a front camera only', () => {
  // A permission can stand under either tag, and duplicates and limits have to be found across
  // both.
  const permissions = [...manifest['uses-permission'], ...(manifest['uses-permission-sdk-23'] ?? [])];
  const names = permissions.map(({ $ }) => $['android:name']);
  // Keeps a name that has stood earlier in the list: of A, B, A it leaves the second A.
  expect(names.filter((name, index) => names.indexOf(name) < index)).toEqual([]);
  const location = permissions.filter(({ $ }) => /ACCESS_\w+_LOCATION$/.test($['android:name']!));
  // Two entries, both without a limit: location is asked for on all Android versions, and exactly
  // once for each kind.
  expect(location.map(({ $ }) => $['android:maxSdkVersion'])).toEqual([undefined, undefined]);
  // From the camera permission alone, Google Play concludes that a device must have a rear camera
  // with autofocus. `required` set to false takes that back.
  expect(manifest['uses-feature'].map(({ $ }) => [$['android:name'], $['android:required']])).toEqual([
    ['android.hardware.camera', 'false'],
    ['android.hardware.camera.autofocus', 'false'],
  ]);
});

test('Bluetooth can be asked for on phones whose makers do it their own way', () => {
  // From Android 11 on, an app sees the activities of others only for intents that it lists under
  // `queries`.
  const actions = manifest.queries.flatMap(({ intent }) => intent).flatMap(({ action }) => action);
  expect(actions.map(({ $ }) => $['android:name'])).toContain(
    'android.bluetooth.adapter.action.REQUEST_ENABLE',
  );
  // The pattern ends at the name, so BLUETOOTH_CONNECT and the like are left out.
  const former = manifest['uses-permission'].filter(({ $ }) =>
    /BLUETOOTH(_ADMIN)?$/.test($['android:name']!),
  );
  // `tools:remove` drops the limit that a library's manifest may set on the same permission, which
  // would otherwise come in with the merge.
  expect(former.map(({ $ }) => [$['android:maxSdkVersion'], $['tools:remove']])).toEqual([
    [undefined, 'android:maxSdkVersion'],
    [undefined, 'android:maxSdkVersion'],
  ]);
});

test.each(['android/app/src/main/assets', 'ios'])(
  '%s has the licences of all packages, icons and fonts',
  (folder) => {
    const { dependencies } = JSON.parse(fileOf('package.json'));
    const licences = fileOf(`${folder}/licences.txt`);
    for (const assets of ['icons', 'fonts']) {
      expect(licences).toContain(fileOf(`assets/${assets}/LICENSE.txt`).trim());
    }
    // The names above a text are followed by a comma or, the last one, by a blank line: `a, b` and
    // a blank line give a and b. Words of the licence texts get in as well, but the set is only
    // asked for dependencies.
    const named = new Set(licences.match(/[^,\s]+(?=,|\n\n)/g));
    expect(Object.keys(dependencies).filter((name) => !named.has(name) && !name.endsWith('ble-plx'))).toEqual(
      [],
    );
  },
);

test('both phones have all firmware packages', () => {
  const packages = globSync('*', { cwd: 'public/firmware' });
  const assets = globSync('*', { cwd: join(project, 'android/app/src/main/assets') });
  // Found by its ending, so the name of the Xcode project doesn't matter. Without one,
  // `fileOf('')` throws, as it would read a folder.
  const [xcode = ''] = globSync('ios/*.xcodeproj/project.pbxproj', { cwd: project });
  const resources = fileOf(xcode).match(/(?<=\/\* )\S+(?= in Resources)/g);
  // Without this, an empty firmware folder would pass: any array contains all of nothing.
  expect(packages.length).toBeGreaterThan(0);
  expect(assets).toEqual(expect.arrayContaining(packages));
  expect(resources).toEqual(expect.arrayContaining([...packages, 'licences.txt']));
  // The project file only refers to the packages, so they have to lie in the folder, too.
  expect(globSync('*', { cwd: join(project, 'ios') })).toEqual(expect.arrayContaining(packages));
});

test('both phones have the icons, also when there is no room for a copy', () => {
  const font = 'MireloIcons.ttf';
  const [xcode = ''] = globSync('ios/*.xcodeproj/project.pbxproj', { cwd: project });
  expect(globSync('*', { cwd: join(project, 'android/app/src/main/assets/fonts') })).toContain(font);
  // iOS loads the fonts named here when the app starts; being in the bundle isn't enough.
  expect(iosFile('Info.plist').UIAppFonts).toContain(font);
  expect(fileOf(xcode)).toContain(`${font} in Resources`);
});

test('backups in the cloud take no network along', () => {
  const rules = readFileSync(
    'node_modules/expo-secure-store/android/src/main/res/xml/secure_store_data_extraction_rules.xml',
    'utf8',
  );
  expect(manifest.application[0]!.$['android:dataExtractionRules']).toBe(
    '@xml/secure_store_data_extraction_rules',
  );
  // Once a rule includes something, Android backs up only what is included. With shared
  // preferences as the one domain, files stay out.
  expect(new Set(rules.match(/(?<=<include domain=").*?(?=")/g))).toEqual(new Set(['sharedpref']));
  // iPhones leave out the folders that the app names.
  const storeFolder = /appendingPathComponent\("(.*?)"/.exec(
    readFileSync('node_modules/react-native-mmkv/ios/HybridMMKVPlatformContext.swift', 'utf8'),
  );
  // The folder's name is read from the library's own source, so the test fails if an update of the
  // library renames it and the exclusion no longer fits.
  expect(fileOf('src/platform/native/linvo-phone/ios/BackupExclusion.swift')).toContain(
    `"${storeFolder?.[1]}"`,
  );
});

test('nothing is released with the key that every debug build has', () => {
  // Cuts the file where the release block of `buildTypes` begins. The debug block and its key
  // stand before that, so the first `signingConfig` in the rest is the one for releases.
  const [, release = ''] = fileOf('android/app/build.gradle').split(/buildTypes \{[\s\S]*?release \{/);
  expect(/signingConfig (\S+)/.exec(release)?.[1]).toBe('signingConfigs.release');
});

test('stores can tell the build from those of earlier versions', () => {
  // The code is kept as text, since the plist holds its version as a string; only the comparison
  // with 2,010,600 needs a number.
  const [, onAndroid] = /versionCode (\d+)/.exec(fileOf('android/app/build.gradle'))!;
  expect(Number(onAndroid)).toBeGreaterThanOrEqual(2_01_06_00);
  expect(iosFile('Info.plist').CFBundleVersion).toBe(onAndroid);
});

test('the Apple team that somebody chooses for a build is not written into the settings of all', async () => {
  const settings = fileOf('app.json');
  // Offers the team to Expo's own function for changing settings, in the copy. The text of
  // `app.json` has to stay the same to the last character.
  await modifyConfigAsync(project, { ios: { appleTeamId: 'ABCDE12345' } });
  expect(fileOf('app.json')).toBe(settings);
});

test('the app has the id that its builder has chosen, and is opened under it', () => {
  expect(/applicationId '(.*)'/.exec(fileOf('android/app/build.gradle'))?.[1]).toBe(OWN_ID);
  const [xcode = ''] = globSync('ios/*.xcodeproj/project.pbxproj', { cwd: project });
  // Each build configuration in the Xcode project has an id of its own. As a set they shrink to
  // one, if none was missed.
  const ids = fileOf(xcode).match(/(?<=PRODUCT_BUNDLE_IDENTIFIER = ")[^"]+/g);
  expect(new Set(ids)).toEqual(new Set([OWN_ID]));

  // A phone that has whatever app it is asked for.
  mkdirSync(join(project, 'sdk/platform-tools'), { recursive: true });
  // Stands in for adb, which `runInProject` makes findable through ANDROID_HOME. It logs each
  // call, lists one device, and answers a question for a package with the name between the quotes:
  // `'org.example.linvo'` gives `package:org.example.linvo`. It has to be executable, hence the
  // mode.
  writeFileSync(
    join(project, 'sdk/platform-tools/adb'),
    `#!/bin/sh
echo "$@" >> adb.log
case "$*" in
  devices*) printf 'List of devices attached\\nphone device model:Phone transport_id:1\\n' ;;
  *list*packages*) echo "$*" | sed "s/.*'\\(.*\\)'/package:\\1/" ;;
esac
`,
    { mode: 0o755 },
  );
  // An empty file will do, as the script above never opens it.
  writeFileSync(join(project, 'app.apk'), '');
  const { scripts } = JSON.parse(fileOf('package.json'));
  // Takes the command after the first ` && node ` of the npm script, so the script has to keep
  // that form. This way the test runs what people run, without the build before it.
  const [, install] = scripts['phone:android'].split(' && node ');
  runInProject(...install.split(' '), '--binary', 'app.apk');
  // The id and the activity stand together in the call that opens the app.
  expect(fileOf('adb.log')).toContain(`'${OWN_ID}/.MainActivity'`);
});

const MAKER = 'de.orvanta.app.linvo.mesh';

// The environment goes before `app.json`. LINVO_APP_ID counts for both phones, but
// LINVO_IOS_APP_ID goes before it on iPhones: with org.one and org.two, Android gets the first and
// iOS the second. Without either, each phone keeps its own entry.
test.each<[inSettings: [android: string, ios: string], env: Record<string, string>, ids: [string, string]]>([
  [[MAKER, MAKER], {}, [MAKER, MAKER]],
  [['org.own', 'org.own'], {}, ['org.own', 'org.own']],
  [['org.own', MAKER], {}, ['org.own', MAKER]],
  [[MAKER, 'org.own'], {}, [MAKER, 'org.own']],
  [['org.one', 'org.two'], {}, ['org.one', 'org.two']],
  [[MAKER, MAKER], { LINVO_APP_ID: 'org.own' }, ['org.own', 'org.own']],
  [['org.one', 'org.two'], { LINVO_APP_ID: 'org.own' }, ['org.own', 'org.own']],
  [[MAKER, MAKER], { LINVO_APP_ID: 'org.one', LINVO_IOS_APP_ID: 'org.two' }, ['org.one', 'org.two']],
  [[MAKER, MAKER], { LINVO_IOS_APP_ID: 'org.own' }, [MAKER, 'org.own']],
])('phones keep their app with %j in app.json and %j in .env.local', ([android, ios], env, ids) => {
  // `require` remembers modules by their path, so a new folder for each row makes it run the
  // config again. Inside `project`, the folders are removed along with it.
  const folder = mkdtempSync(join(project, 'settings-'));
  cpSync('app.config.js', join(folder, 'app.config.js'));
  const settings = { android: { package: android }, ios: { bundleIdentifier: ios } };
  writeFileSync(join(folder, 'app.json'), JSON.stringify({ expo: settings }));
  // A variable that the row doesn't name is stubbed as undefined, so one set on the machine can't
  // change the result.
  for (const name of ['LINVO_APP_ID', 'LINVO_IOS_APP_ID']) vi.stubEnv(name, env[name]);
  const { expo } = createRequire(folder)(join(folder, 'app.config.js'));
  // Comes before the expectation, so that a failing row leaves no stubs to the next.
  vi.unstubAllEnvs();
  expect([expo.android.package, expo.ios.bundleIdentifier]).toEqual(ids);
});

test('the app comes with the id of its maker: under another, phones would get a second one', () => {
  // These are the settings in the repository, not those of the copy, where `.env.local` sets
  // another id.
  const { android, ios } = appSettings.expo;
  expect([android.package, ios.bundleIdentifier]).toEqual([MAKER, MAKER]);
});

test('the launch screen follows the phone into the dark', () => {
  const colorIn = (folder: string) =>
    /splashscreen_background">(.*?)</.exec(fileOf(`android/app/src/main/res/${folder}/colors.xml`))?.[1];
  // Android takes colours from `values-night` in dark mode and from `values` otherwise.
  expect([colorIn('values'), colorIn('values-night')]).toEqual(['#f7f9fc', '#141619']);
});

test('native libraries are made for the installed React Native and for one another', () => {
  const manifestOf = (name: string) => JSON.parse(readFileSync(`node_modules/${name}/package.json`, 'utf8'));
  // `node_modules/../package.json` is the app's own, so this gives its direct dependencies.
  const { dependencies } = manifestOf('..');
  // Some ranges end in a bare dash.
  const fits = (version: string, range: string) => semver.satisfies(version, range.replace(/-$/, ''));
  // Compares the installed version of each peer with the range that a library wants. Peers that
  // the app doesn't list itself are passed over. The texts name both sides, so a failure says
  // which package to change.
  const unfit = Object.keys(dependencies).flatMap((name) =>
    Object.entries<string>(manifestOf(name).peerDependencies ?? {})
      .filter(([peer]) => peer in dependencies)
      .filter(([peer, range]) => !fits(manifestOf(peer).version, range))
      .map(([peer, range]) => `${name} wants ${peer} ${range}`),
  );
  expect(unfit).toEqual([]);
  // The store accepts any version. React Native from 0.87 on needs this one; 0.37 isn't what its code was made for.
  expect(manifestOf('react-native-nitro-modules').version).toSatisfy((it: string) =>
    fits(it, '>=0.36.2 <0.37'),
  );
});
