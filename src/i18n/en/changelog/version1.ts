/**
 * Holds the English release notes for the 1.x versions, newest first, as Markdown with headings
 * and bullet lists. Underscores stand in for the dots of a version number, because a dot cannot
 * appear in an unquoted key. The key does not always give the full number: v1_14 is headed 1.14.0
 * and v1_11 is headed 1.11.1, so the heading is the reliable source. Sorting the keys as plain
 * text would put v1_19_10 before v1_19_2, so keep the written order or compare the parts as
 * numbers. Firmware changes get a second heading after a blank line.
 */
export default {
  v1_19_10: `## App Update (Version 1.19.10)
- Prepares your networks for version 2 of the app`,
  v1_19_9: `## App Update (Version 1.19.9)
- The app finds devices faster`,
  v1_19_8: `## App Update (Version 1.19.8)
- Support for Android 12`,
  v1_19_7: `## App Update (Version 1.19.7)
- Support for furniture sensors

## Firmware Update
- Wall switches use less energy`,
  v1_19_4: `## App Update (Version 1.19.4)
- Teaching in EnOcean switches is more reliable`,
  v1_19_3: `## App Update (Version 1.19.3)
- Support for EnOcean switches`,
  v1_19_2: `## App Update (Version 1.19.2)
- Behavior of lights after a power outage

## Firmware Update
- Lights remember their last state`,
  v1_19_1: `## App Update (Version 1.19.1)
- The app starts faster`,
  v1_19_0: `## App Update (Version 1.19.0)
This update makes the app easier and safer to use:
- Help pages in the app
- Lock the app with a PIN`,
  v1_18_2: `## App Update (Version 1.18.2)
- Update devices room by room

## Firmware Update
- Dimming is smoother`,
  v1_18_1: `## App Update (Version 1.18.1)
- Adding new devices is more reliable`,
  v1_18_0: `## App Update (Version 1.18.0)
- Support for new devices:
  Lighting Pad Lounge
  Q Four
  CUBIC
  ZEN
  Ledvance socket`,
  v1_17_0: `## App Update (Version 1.17.0)
- Scan the QR code of a network`,
  v1_16_1: `## App Update (Version 1.16.1)
- Reading the configuration of a box is more reliable`,
  v1_16_0: `## App Update (Version 1.16.0)
- Configure the ports of a box in the app
  Choose which lights are plugged in
  Save the configuration to the box

## Firmware Update
- Boxes can be configured`,
  v1_15_3: `## App Update (Version 1.15.3)
- Scenes are saved faster`,
  v1_15_0: `## App Update (Version 1.15.0)
- Scenes for groups
- Support for Rozize lights`,
  v1_14_1: `## App Update (Version 1.14.1)
- Importing a network is more reliable`,
  v1_14: `## App Update (Version 1.14.0)
- Share a network as a file`,
  v1_13: `## App Update (Version 1.13.0)
- Support for the remote control

## Firmware Update (Version 1.0.10)
- Faster connection to the network`,
  v1_12: `## App Update (Version 1.12.0)
- Groups can have a picture`,
  v1_11: `## App Update (Version 1.11.1)
- Support for wall switches`,
} as const;
