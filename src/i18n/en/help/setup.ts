export default {
  device_placement: {
    title: 'Place the device correctly',
    description1: {
      text: `# Place the device correctly
Your devices talk to each other by radio. Where you put them decides how well this works.

- Keep each device close to the next mains-powered one: in the same room or the room next door.
- Keep metal, mirrors and thick concrete out of the way. Don't install a device inside a closed metal cabinet.
- Keep your devices away from WiFi routers and microwave ovens.
- Is a room far away from all others? Put a mains-powered device halfway. It passes messages on.

_Tip_: Before you fix a device for good, add it to your network and try it out in its final place.

# If a device answers slowly
Move it a little, or add a mains-powered device between it and the next one. Read more about this on the page **Range**.`,
    },
  },
  setup_order: {
    title: 'Setup Order',
    description1: {
      text: `# Setup Order
The quickest order is:

1: Create a network and choose its rooms.
2: Add all mains-powered devices, such as lights and boxes. They make your network larger and more reliable.
3: Open the page of each box and choose which devices are plugged in.
4: Create groups for lights that belong together.
5: Add switches, remotes and sensors, and choose what they control.
6: Create scenes for your favorite moods.
7: Open the **Dashboard** and work through the checklist.
8: Tap **Finish installation** to share the network or to use it yourself.`,
    },
  },
  setup_mode: {
    title: 'Setup Mode',
    description1: {
      text: `# Setup Mode
The app has two modes. Switch between them at the top of the settings.

**Setup mode** is for building a network: add devices, put them into rooms and groups, and choose what your switches control. The dashboard shows what is left to do.

**Control mode** is for every day: your favorites and rooms are on the home page, and schedules turn your lights on and off by themselves.

You can switch at any time. Your devices and settings stay as they are.`,
    },
  },
  network_create: {
    title: 'Create/Import Mesh Network',
    description1: {
      text: `# Create a network
1: Open the settings and tap **Leave**. You now see all your networks.
2: Tap **Add network** or the plus sign, then **Create network**.
3: Give the network a name.
4: Choose the rooms that you need. You can add more rooms later.
5: Tap **Create network** or **Create**.

# Import a network
1: Open the settings and tap **Leave**. You now see all your networks.
2: Tap **Add network** or the plus sign.
3: Do you have a file? Tap **Import network** and choose the .linvo file. Do you have a QR code? Tap **Scan QR code**.

You can also tap a .linvo file in your messages and open it with this app.`,
    },
  },
  room: {
    title: 'Create Room',
    description1: {
      text: `# Create Room
Rooms keep your devices in order, and you can control all lights of a room at once.

1: Open the settings and switch to setup mode.
2: Tap **Network settings**, then **Rooms**.
3: Tap **Add room** or the plus sign.
4: Enter a name and choose a symbol.
5: Tap **Create room** or **Done**.

You can also create a room while you add a device.

# Change or delete a room
Open the room and use the menu at the top to rename it, to move its devices or to delete it. Every network keeps at least one room.`,
    },
  },
  led_status: {
    title: 'Device Status LED',
    description1: {
      text: `# Device Status LED
Many devices have a small LED that shows what they are doing.

- **The LED blinks regularly:** the device is waiting to be added to a network.
- **The LED doesn't blink:** the device may already belong to a network, or it has no power.

What other signals mean is different for each device. You find them in the manual of the device.

# Which device is it?
Do you see several devices in the list when you add one? Tap the icon at the start of a row. The device then shows you which one it is, for example by blinking. Tap the icon again to stop it.`,
    },
  },
  device_add: {
    title: 'Add device',
    description1: {
      text: `# Add device
1: Switch the device on and stay close to it.
2: Switch to setup mode, open the **Devices** tab and tap **Add device** or the plus sign.
3: Wait until your device appears in the list, then tap it.
4: Give it a name and choose its room.
5: Tap **Add to network** or **Add**, and wait until the app is done. Keep the app open.

For battery-powered devices: press and hold any button when the app asks you to wake up the device.

# Your device isn't in the list?
- Make sure that it has power and that Bluetooth is turned on.
- Go closer and tap **Search again**.
- Was the device in use before? It may still belong to another network. Reset it first, as described on the page **Reset Device**.

# Adding the device failed?
Tap **Try again**. If this doesn't help, reset the device and start over.`,
    },
  },
  device_configure: {
    title: 'Configure device',
    description1: {
      text: `# Configure device
Most lights work right after you have added them. Some devices need to know more. Switch to setup mode and open the **Devices** tab.

- **Boxes:** open the page of the box and tap **Add devices**. Choose what is plugged into each port.
- **Wall switches:** open the page of the switch and tap **Quick setup**. Choose what it controls.
- **Remotes and sensors:** open the device and tap **Connect**. Choose what it controls.
- **Gateway:** follow the steps on the page **Gateway & Amazon Alexa**.

The checklist on the **Dashboard** shows you which sensors are not connected yet.

# Change it later
Open the device and use the menu at the top. There you can rename the device, move it to another room, open its settings or, for boxes, tap **Reconfigure**.`,
    },
  },
  device_reset: {
    title: 'Reset Device',
    description1: {
      text: `# Reset Device
A device can belong to only one network. Reset it before you add it to another one.

# The device is in your network
1: Switch to setup mode and open the **Devices** tab.
2: Open the device and its menu at the top.
3: Tap **Delete** and confirm.

The app removes the device and resets it. Without a connection to your network, you can only forget the device. You then have to reset it yourself.

# The device is in another network
1: Open the settings and switch to setup mode.
2: Tap **Expert settings**, then **Reset devices via app**.
3: Switch the device off and on again.
4: Wait until it has been in the list for at least three seconds, then tap it.

For battery-powered devices: press and hold any button until the device has been reset.

# Reset by hand
Many devices have a reset button. The manual of the device shows you where it is and how long to press it.`,
    },
  },
  device_ota: {
    title: 'Update Device Firmware',
    description1: {
      text: `# Update Device Firmware
Updates bring new features and make your devices more reliable. The app brings them along, so you don't need to download anything.

1: Switch to setup mode, open the **Dashboard** and tap **Update firmware**.
2: Choose a room, go there and tap **I'm here**.
3: Tap a device to update it. Stay close to it and keep the app open.

To update a single device, open it and its menu. Tap **Settings**, **Firmware version** and then **Update**.

For battery-powered devices: press and hold one of the buttons until the update is finished.

# The update failed?
Try again first. If the device no longer answers, put it into update mode:

1: Open the settings in setup mode and tap **Expert settings**, then **Update mode via app**.
2: Switch the device off and on again.
3: Wait until it has been in the list for at least three seconds, then tap it.
4: The list **Devices in update mode** opens. Tap the device there to update it.`,
    },
  },
  migration: {
    title: 'Migration from App 1.x to App 2.x',
    description1: {
      text: `# Migration from App 1.x to App 2.x
Networks from the first app need an update of all their devices. The app does this room by room.

1: Share the network from the old app and import it into this one.
2: Switch to setup mode, open the **Dashboard** and tap **Update firmware**.
3: Choose a room, go there and tap **I'm here**.
4: Tap **Update all**, or one device after the other. The app tells you when a switch has to be woken up.

For each device, the app reads its settings, resets it, updates its firmware and restores its settings as far as possible. This takes up to two minutes per device.

**Important:** once you have started, don't use the old app for this network anymore. Close it on all phones.

# If something goes wrong
- Stay close to the device and try again.
- If a device keeps failing, reset it, add it again and choose its settings anew.

# Not ready yet?
You can still control your devices with this app. To change anything in your network, finish the migration first.`,
    },
  },
  compatibility: {
    title: 'Compatibility',
    description1: {
      text: `# Compatibility
The app works with Orvanta devices for Linvo Mesh and with selected devices of other makers:

- **Jung:** JUNG HOME wall switches, sockets and motion sensors
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, LSC lights and R One
- **Steinel:** lights and sensors with Bluetooth Mesh
- **Ledvance:** Bluetooth Mesh socket
- **Kesseboehmer:** Plindo flap fitting
- **EnOcean:** Bluetooth switches with one or two rockers

The page **Supported Operating Systems** tells you which phones you can use.`,
    },
  },
} as const;
