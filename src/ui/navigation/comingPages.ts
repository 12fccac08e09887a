/**
 * Pages that the app has no code for yet: they say so when they are opened. A page leaves this list when its
 * flow's `routes.ts` loads it. The headings stay, so that flows don't get in one another's way.
 */
export const comingPages = [
  // Frame
  // Home
  // Onboarding
  // Networks
  // Devices
  // Settings of a device
  // Switches, remotes and sensors
  // Ports of a box
  // Groups
  // Scenes
  // Schedules
  // Adding devices
  // Firmware updates
  // Networks of the former app
  // EnOcean switches
  // Cloud account
  // Gateways
  // Developer pages
  'GroupSelectionScreen',
  'RoomSelectionScreen',
  // Stories
  // Presets
  // Rooms
  // Settings
] as const;

export type ComingPage = (typeof comingPages)[number];
