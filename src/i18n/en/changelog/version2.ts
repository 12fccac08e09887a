/**
 * Holds the English release notes for the 2.x versions, newest first, as Markdown strings. Here
 * every key carries all three parts and matches its heading, so v2_0_15 is headed 2.0.15; a new
 * entry should go on top in the same form. Small releases mark their bullets with "Feature:" or
 * "Fix:", while 2.1.0 and 2.0.0 list plain points. The 2.1.0 entry also has a firmware section,
 * with separate versions for two kinds of device. Line breaks belong to the text, and a bullet
 * must start at the left margin to keep its level in the list.
 */
export default {
  v2_1_6: `## 2.1.6
- Fix: The remote keeps its scene buttons when you connect a channel to another group
- Fix: Devices with a low battery are shown on the home page again`,
  v2_1_5: `## 2.1.5
- Feature: Check the battery of a device from its menu
- Fix: Schedules with a custom fade show the right time`,
  v2_1_4: `## 2.1.4
- Feature: Upload your own certificates for the MQTT connection of the gateway
- Fix: The gateway connects again after its WiFi password has changed
- Fix: Texts in the device settings are no longer cut off`,
  v2_1_3: `## 2.1.3
- Feature: Choose the layout of your JUNG HOME wall switch
- Fix: Moving several devices to another room is more reliable`,
  v2_1_2: `## 2.1.2
- Fix: Scanning a QR code twice no longer downloads the network twice
- Fix: The colors of presets look the same on all devices`,
  v2_1_1: `## 2.1.1
- Feature: See how many groups, scenes and schedules a device has room for
- Fix: Adding a device no longer stops when the phone locks its screen
- Fix: The groups of an imported network are shown right away`,
  v2_1_0: `## 2.1.0
- New dashboard with a checklist for your installation
- Summary of all devices and rooms of a network
- Quick setup for wall switches
- Separate actions for pressing, holding and double pressing a button
- Support for the eco remote with four scene buttons
- Support for the furniture switch
- Support for furniture sensors with a battery or mains power
- Support for JUNG HOME wall switches, sockets and motion sensors
- Support for the Plindo flap fitting
- Support for the LED drivers Quorell Mono and Quorell TW
- Color runs at three speeds
- Change the presets of your network
- Choose all your favorites on one page
- Schedules with a start and an end
- Schedules that fade your lights in and out
- Move devices to another room
- Update all devices of a room one after the other
- Lock the app with a PIN
- MQTT connection for the gateway
- New help pages

## Firmware 
- Version 5.1.15 for Orvanta devices
- Version 1.6.2 for devices with ESP32`,
  v2_0_15: `## 2.0.15
- Fix: Wall switches wake up faster when you save new settings
- Fix: Deleted scenes disappear from the favorites`,
  v2_0_14: `## 2.0.14
- Feature: Save your favorite colors and color temperatures
- Fix: The color wheel follows your finger more closely`,
  v2_0_13: `## 2.0.13
- Feature: Set up the sensors of the Lighting Pad Lounge
- Fix: Renamed devices show their new name everywhere`,
  v2_0_12: `## 2.0.12
- Feature: Archive networks that you don't need at the moment
- Fix: The app connects faster after Bluetooth has been turned on`,
  v2_0_11: `## 2.0.11
- Feature: Show the color temperature of your lights in the list of devices
- Fix: Schedules around midnight run on the right days`,
  v2_0_10: `## 2.0.10
- Feature: Turn on the sensor port of your Zentrio box in the app
- Fix: Reconfiguring a Zentrio box keeps the names of its devices`,
  v2_0_9: `## 2.0.9
- Feature: Choose what your lights do after a power outage
- Fix: The app asks before it replaces a network that you import again`,
  v2_0_8: `## 2.0.8
- Feature: Connect the gateway over WiFi
- Fix: The progress bar of an update no longer jumps back`,
  v2_0_7: `## 2.0.7
- Feature: Add EnOcean switches with their QR code
- Fix: Groups with many devices turn on and off together`,
  v2_0_6: `## 2.0.6
- Feature: New Orvanta lighting logo on the start page
- Fix: Sharing a network works on all Android phones`,
  v2_0_5: `## 2.0.5
- Feature: Support for Rozize ceiling lights with tunable white
- Fix: Scenes are saved to devices that were unreachable before`,
  v2_0_4: `## 2.0.4
- Feature: New Orvanta lighting logo as the app's icon
- Fix: Rooms show the right number of devices`,
  v2_0_3: `## 2.0.3
- Feature: Support for Tirsa bulbs
- Fix: Dimming with the control wheel is smoother`,
  v2_0_2: `## 2.0.2
- Feature: Choose a light or a dark theme
- Fix: The keyboard no longer covers the name of a device`,
  v2_0_1: `## 2.0.1
- Feature: Identify a device before you add it
- Fix: Networks from the first app keep the symbols of their rooms`,
  v2_0_0: `## 2.0.0
- A completely new app with a fresh design
- Setup mode for installers and control mode for every day
- Scenes with devices from all your rooms
- Schedules that turn your devices on and off by themselves
- Control by voice with Amazon Alexa and the Linvo Mesh Gateway`,
} as const;
