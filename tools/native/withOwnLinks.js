const FILE = 'de.orvanta.app.linvo.mesh.network';
/** What apps call a network's file: this app when it shares one, others when they don't know its ending. */
const FILE_TYPES = ['text/plain', 'application/octet-stream', 'application/json'];
/** The pages of the cloud that belong to the app. */
const PATHS = ['/oauth2/auth', '/oauth2/link', '/auth-backend/self-service/verification'];

/** Network files and the cloud's links open the app. */
module.exports = (config) => {
  const { hostname, pathname } = new URL(process.env.EXPO_PUBLIC_CLOUD_URL ?? 'https://cloud.linvo.example');
  const base = pathname.replace(/\/+$/, '');
  config.android.intentFilters = [
    {
      action: 'VIEW',
      category: ['DEFAULT'],
      data: FILE_TYPES.flatMap((mimeType) => [
        { scheme: 'content', mimeType },
        { scheme: 'file', mimeType },
      ]),
    },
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
  return config;
};
