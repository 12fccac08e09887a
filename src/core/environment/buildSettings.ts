/**
 * What a build may set, in its environment or in `.env.local`. Each name is written out, since the bundler
 * puts the value in its place. Nothing secret is built in: without a tracker token, for example, the
 * feedback form can't send.
 */
export const buildSettings = {
  /** The revision that the build was made from; the bundler finds it out. */
  commit: process.env.EXPO_PUBLIC_COMMIT ?? '',
  /** Base address of the cloud's web API, https. */
  cloudUrl: process.env.EXPO_PUBLIC_CLOUD_URL ?? 'https://cloud.linvo.example',
  /** Base address, https, of the site that shows the help videos. */
  videoHostUrl: process.env.EXPO_PUBLIC_VIDEO_HOST_URL ?? 'https://videos.linvo.example',
  /** The service that keeps networks for phones to download; https. */
  autoSetup: {
    url: process.env.EXPO_PUBLIC_AUTO_SETUP_URL ?? 'https://setup.linvo.example',
    token: process.env.EXPO_PUBLIC_AUTO_SETUP_TOKEN ?? '',
  },
  /**
   * The issue tracker that takes feedback. Its members, such as "Support=<id>,Development=<id>,Design=<id>", may be
   * named as requesters; the second and the third own every story.
   */
  tracker: {
    url: process.env.EXPO_PUBLIC_TRACKER_URL ?? '',
    token: process.env.EXPO_PUBLIC_TRACKER_TOKEN ?? '',
    projectId: Number(process.env.EXPO_PUBLIC_TRACKER_PROJECT ?? 63),
    epicId: Number(process.env.EXPO_PUBLIC_TRACKER_EPIC ?? 20916),
    members: membersIn(process.env.EXPO_PUBLIC_TRACKER_MEMBERS),
  },
  /** Base address, https, of a service that knows time zones; only phones before Android 8 ask it. */
  timeZoneServiceUrl: process.env.EXPO_PUBLIC_TIME_ZONE_SERVICE_URL ?? '',
  /** Where traces go, such as "http://127.0.0.1:4318/v1/traces". Without it none leave the app. */
  traceCollectorUrl: process.env.EXPO_PUBLIC_TRACE_COLLECTOR_URL ?? '',
  flags: {
    cloudNetwork: isOn(process.env.EXPO_PUBLIC_CLOUD_NETWORK),
    loadTestNetwork: isOn(process.env.EXPO_PUBLIC_LOAD_TEST_NETWORK),
    showRoomsInGroups: isOn(process.env.EXPO_PUBLIC_SHOW_ROOMS_IN_GROUPS),
    showTestScreenOnly: isOn(process.env.EXPO_PUBLIC_SHOW_TEST_SCREEN_ONLY),
  },
};

function membersIn(setting = ''): { id: string; name: string }[] {
  const named = setting.split(',').map((member) => member.split('=').map((part) => part.trim()));
  return named.flatMap(([name, id]) => (name && id ? { id, name } : []));
}

/** Every text but "false" turns a flag on. */
function isOn(setting: string | undefined): boolean {
  return setting !== undefined && setting !== 'false';
}
