/**
 * Contains the English help articles on configuring each kind of device, all built alike with a
 * title, a subtitle and a `description1` that holds a heading and the body, so one view can show
 * any of them. The bodies use Markdown marks for headings, numbered steps and bold. They are
 * template literals, so line breaks and leading spaces become part of the text; indenting the
 * lines to match the code would change what is displayed. Bold words quote button labels defined
 * elsewhere, such as "No QR code? Use the buttons" from the EnOcean texts, and must be changed
 * together with them. The two box articles repeat the same steps.
 */
export default {
  zentrio: {
    title: 'Configure Zentrio',
    subtitle: 'Zentrio',
    description1: {
      title: 'Choose what is plugged in',
      text: `# What is plugged in?
1. Open the page of the box and tap **Add devices**.
2. Choose what is plugged into each port.
3. Tap **Next**.`,
    },
  },
  wallswitch: {
    title: 'Configure wall switch',
    subtitle: 'Wall switch',
    description1: {
      title: 'Choose what it controls',
      text: `# What should the switch control?
1. Open the page of the switch and tap **Quick setup**.
2. Choose a group or a room.
3. Press and hold any button to wake up the switch.`,
    },
  },
  two_channel_interface: {
    title: 'Configure 2-channel interface',
    subtitle: '2-channel interface',
    description1: {
      title: 'Choose what it controls',
      text: `# What should your switches control?
1. Open the entry for the two inputs.
2. Tap **Quick setup** and choose a group or a room.`,
    },
  },
  four_channel_interface: {
    title: 'Configure 4-channel interface',
    subtitle: '4-channel interface',
    description1: {
      title: 'Choose what it controls',
      text: `# What should your push buttons control?
1. Open the interface and tap **Quick setup**.
2. Choose a group or a room.
3. Press and hold a push button to wake up the interface.`,
    },
  },
  remote: {
    title: 'Configure remote',
    subtitle: 'Remote',
    description1: {
      title: 'Choose what it controls',
      text: `# What should the remote control?
1. Open the remote and choose a channel.
2. Tap **Connect** and choose a group or a room.
3. Press and hold any button to wake up the remote.`,
    },
  },
  sensors: {
    title: 'Configure sensors',
    subtitle: 'Sensors',
    description1: {
      title: 'Choose what they control',
      text: `# What should the sensor control?
1. Open the sensor and tap **Connect**.
2. Choose a group, a room or some devices.`,
    },
  },
  furniture_switch: {
    title: 'Configure furniture switch',
    subtitle: 'Furniture switch',
    description1: {
      title: 'Choose what it controls',
      text: `# What should the furniture switch control?
1. Open the furniture switch and tap **Connect**.
2. Choose a group or a room.
3. Press and hold any button to wake up the furniture switch.`,
    },
  },
  motion_sensor: {
    title: 'Configure motion sensor',
    subtitle: 'Motion sensor',
    description1: {
      title: 'Choose what it controls',
      text: `# What should the motion sensor control?
1. Open the sensor and tap **Connect**.
2. Choose a group or a room.
3. Move your hand in front of the sensor to wake it up.`,
    },
  },
  enocean_switch: {
    title: 'EnOcean Switch',
    subtitle: 'Add an EnOcean switch',
    description1: {
      title: 'Teach in the switch',
      text: `EnOcean switches need no battery: pressing a button makes enough energy to send a signal. They can't join the mesh network themselves. A mains-powered device nearby, such as a box, receives their signal and passes it on.

To add a switch, open the **Devices** tab in setup mode. Tap **Add device** or the plus sign, then **Add EnOcean switch**. You see this button once your network has a device that can receive the signal. Choose your switch, its name and its room, and then the device that should receive its signal. Put the switch close to this device.

Now scan the QR code on the back of the switch. If you can't scan it, tap **No QR code? Use the buttons** and press the button as shown there. At the end, press the highlighted button, so that the switch knows which side is up.

The switch is now in your list of devices. Open it and choose what its buttons control, just like with a wall switch.`,
    },
  },
  quendra: {
    title: 'Configure Quendra',
    subtitle: 'Quendra',
    description1: {
      title: 'Choose what is plugged in',
      text: `# What is plugged in?
1. Open the page of the box and tap **Add devices**.
2. Choose what is plugged into each port.
3. Tap **Next**.`,
    },
  },
} as const;
