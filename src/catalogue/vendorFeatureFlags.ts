/** The firmware version from which a node has the feature. */
export const vendorFeatureFlags = {
  supportsScenes: '4.3.10',
  supportPowerManagementSettings: '4.4.6',
  shouldWaitForFlashStorageDuringOta: '4.5.0',
  powerManagementDefault: '4.5.0',
  supportsMacBytes: '4.4.6',
  remoteCanChangeToggleBehaviour: '4.7.0',
  legacySwitchBehaviourHasSceneSupport: '4.7.0',
  remoteChangedGroupToggleBehaviourFromDoubleToLongPress: '4.8.15',
  supportsNewEnoceanConfigOnly: '5.0.0',
  girmaEnoceanFix: '5.0.12',
} as const;
