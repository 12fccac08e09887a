export interface FeatureFlags {
  /** The cloud backup screen offers to upload local networks. */
  cloudNetwork: boolean;
  /** No onboarding: a network is created at the first start. */
  onboardingAutoSkip: boolean;
  onboardingShowSkipButton: boolean;
  /** With `onboardingAutoSkip`, the built-in test network takes the place of the new one. */
  loadTestNetwork: boolean;
  /** The device menu leads to the node's debug page. */
  debugOptions: boolean;
  /** New networks don't let every device publish to its groups, and the advanced settings can change that. */
  includeDisableGroupPublishingToggle: boolean;
  /** In development, the group list shows rooms too. */
  showRoomsInGroups: boolean;
  /** Setting up a device stops for a firmware update that it needs. */
  otaDuringProvisioning: boolean;
  isDemoModusAvailable: boolean;
  moveRoom: boolean;
  moveRoomDevice: boolean;
  /** Off, the app wears the maker's own themes. */
  isMireloTheme: boolean;
  /** The story browser takes the place of the app. */
  showTestScreenOnly: boolean;
  /** Every network is a demo network. */
  e2eDemoEnabled: boolean;
  e2eDemoAddDefaultRoom: boolean;
  e2eDemoFailProvisioning: boolean;
  e2eDemoStuckGroupCreation: boolean;
  e2eDemoFailGroupCreation: boolean;
  e2eDemoStuckDeviceConfiguration: boolean;
  e2eDemoFailDeviceConfiguration: boolean;
  e2eDemoFatalDeviceConfiguration: boolean;
  e2eDemoFailScheduleCreation: boolean;
}

/** Only an entry of the app turns these on. */
export const entryFlags = {
  onboardingAutoSkip: false,
  onboardingShowSkipButton: false,
  e2eDemoEnabled: false,
  e2eDemoAddDefaultRoom: false,
  e2eDemoFailProvisioning: false,
  e2eDemoStuckGroupCreation: false,
  e2eDemoFailGroupCreation: false,
  e2eDemoStuckDeviceConfiguration: false,
  e2eDemoFailDeviceConfiguration: false,
  e2eDemoFatalDeviceConfiguration: false,
  e2eDemoFailScheduleCreation: false,
} satisfies Partial<FeatureFlags>;

export const defaultFeatureFlags: FeatureFlags = {
  ...entryFlags,
  cloudNetwork: false,
  loadTestNetwork: false,
  debugOptions: false,
  includeDisableGroupPublishingToggle: true,
  showRoomsInGroups: false,
  otaDuringProvisioning: true,
  isDemoModusAvailable: false,
  moveRoom: true,
  moveRoomDevice: true,
  isMireloTheme: true,
  showTestScreenOnly: false,
};
