const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const FILE = 'de.orvanta.app.linvo.mesh.network';
const FILE_SCHEMES = [{ scheme: 'content' }, { scheme: 'file' }];
/** What apps call a network's file: this app when it shares one, others when they don't know its ending. */
const FILE_TYPES = ['text/plain', 'application/octet-stream', 'application/json'];
/** For apps that call it anything else. Before Android 12, each point in the address has to be counted. */
const FILE_NAMES = [
  { pathSuffix: '.linvo' },
  ...[1, 2, 3, 4].map((points) => ({ pathPattern: `${'.*\\\\.'.repeat(points)}linvo` })),
];
/** The pages of the cloud that belong to the app. */
const PATHS = ['/oauth2/auth', '/oauth2/link', '/auth-backend/self-service/verification'];

/** Network files and the cloud's links open the app. */
module.exports = (config) => {
  const { hostname, pathname } = new URL(process.env.EXPO_PUBLIC_CLOUD_URL ?? 'https://cloud.linvo.example');
  const base = pathname.replace(/\/+$/, '');
  const filesWith = (...data) => ({
    action: 'VIEW',
    category: ['DEFAULT'],
    data: [...FILE_SCHEMES, ...data],
  });
  config.android.intentFilters = [
    filesWith(...FILE_TYPES.map((mimeType) => ({ mimeType }))),
    filesWith({ host: '*' }, { mimeType: '*/*' }, ...FILE_NAMES),
    {
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: PATHS.map((path) => ({ scheme: 'https', host: hostname, pathPrefix: base + path })),
    },
  ];
  config.ios.associatedDomains = [`applinks:${hostname}`];
  config.ios.infoPlist = {
    ...config.ios.infoPlist,
    CFBundleDocumentTypes: [
      {
        CFBundleTypeName: 'Linvo network',
        CFBundleTypeRole: 'Editor',
        LSHandlerRank: 'Owner',
        LSItemContentTypes: [FILE],
      },
    ],
    UTExportedTypeDeclarations: [
      {
        UTTypeIdentifier: FILE,
        UTTypeDescription: 'Linvo network',
        UTTypeConformsTo: ['public.data', 'public.content'],
        UTTypeTagSpecification: { 'public.filename-extension': ['linvo'] },
      },
    ],
    // Files come as copies that the app may read at once.
    LSSupportsOpeningDocumentsInPlace: false,
  };
  return withMainActivity(config, (config) => {
    config.modResults.contents = withLinksOnce(config.modResults.contents);
    return config;
  });
};

/**
 * Android keeps the link that first opened the app, and would open it again for whoever comes back from the recent apps
 * after the app was ended. A new link reaches such an app before its script runs, so it has to wait there.
 */
const withLinksOnce = (activity) =>
  [
    {
      tag: 'former-link',
      anchor: /super\.onCreate\(null\)/,
      offset: 0,
      newSrc: `    if (savedInstanceState != null || intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }`,
    },
    {
      tag: 'latest-link',
      anchor: /^class MainActivity/,
      offset: 1,
      newSrc: `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
    },
  ].reduce((src, part) => CodeGenerator.mergeContents({ src, comment: '//', ...part }).contents, activity);
