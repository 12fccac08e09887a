import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Rooms',
    description1: {
      text: `# Rooms
Each device belongs to one room. In control mode, the home page shows your rooms: tap the icon of a room to turn all its lights on or off, or open the room to dim them.

# Put a device into another room
1: Switch to setup mode and open the **Devices** tab.
2: Open the device and its menu at the top.
3: Tap **Move to another room** and choose the room.

To move several devices at once, open the settings in setup mode. Tap **Network settings**, then **Rooms**. Open the room and choose **Move devices** in its menu.

How to add a room is described on the page **Create Room**.

# Favorites
Your favorite groups, scenes and devices are on the home page. To add one, switch to control mode, open it and tap the star at the top. Tap the star again to remove it.`,
    },
  },
  groups: {
    title: 'Groups',
    description1: {
      text: `# Groups
With a group, you control several devices at once, even in different rooms. A device can belong to several groups.

1: Open the **Groups** tab and tap **Create group** or the plus sign.
2: Choose the devices.
3: Give the group a name and a symbol.
4: Tap **Create group** or **Add**, and wait until the group has been saved to its devices.

# Change a group
Open the group and its menu. **Rename** changes the name and the symbol, **Edit** the devices.

# A device can't be chosen?
Each device has room for a fixed number of groups. Remove it from another group first.`,
    },
  },
  scenes: {
    title: 'Scenes',
    description1: {
      text: `# Scenes
A scene remembers how you have set your lights. One tap, and everything is set.

1: Open the **Scenes** tab and tap **Create scene** or the plus sign.
2: Choose the devices.
3: Adjust each device the way you want it.
4: Give the scene a name and a symbol, and tap **Create scene** or **Next**.

You can also activate scenes with the buttons of your switches and remotes, with a schedule or by voice.

# Presets
Every network has four presets for all its lights: **Bright**, **Dimmed**, **Night** and **Cozy**. To change them, open the settings and tap **Network settings**, then **Presets**.`,
    },
  },
  scheduling: {
    title: 'Time Control',
    description1: {
      text: `# Time Control
With a schedule, your devices turn on and off by themselves.

1: Switch to control mode and open the **Schedules** tab.
2: Tap **Create schedule** or the plus sign, and enter a name.
3: Choose a room, a group, a scene or all devices.
4: Choose what should happen and when. You can also set when it ends.
5: Choose the days on which the schedule repeats, then tap **Create** or **Save**.

The schedule is stored in your devices. It works even when your phone is off or not at home.

# Good to know
- Without repeat days, a schedule runs only once.
- Jung devices need at least one repeat day.
- After a power outage, open the app and connect to your network, so that your devices get the right time again.
- Open the app at home at least once every six months. Your devices know only the next change to or from daylight saving time.`,
    },
  },
  poweroff_behaviour: {
    title: 'Behavior after power outage',
    description1: {
      text: `# Behavior after power outage
You choose what your lights do when the power comes back:

- **Off:** the lights stay off.
- **Last state:** the lights are as they were before.
- **Custom state:** each light starts with the brightness and color that you have set for it.

# For all lights
Open the settings and tap **Network settings**, then **Behavior after power outage**. Your choice applies to lights that you add from now on. To change your existing lights as well, tap **Set for all devices**.

# For a single light
1: Set the light to the brightness and color that it should start with.
2: Open its menu, tap **Settings** and then **Behavior after power outage**.
3: Choose **Custom state** and tap **Use current settings**.`,
    },
  },
  lock_mode: {
    title: 'Lock App',
    description1: {
      text: `# Lock App
Lock the app to protect your network from unwanted changes, for example by children or guests. Everybody can still control your devices, but nobody can add, change or delete anything.

1: Switch to control mode and open the settings.
2: Tap **Lock**, then **Activate**.
3: Enter a PIN with four digits, and enter it again to confirm it.

# Unlock the app
Open the settings, tap **Unlock** and enter your PIN. This also removes the PIN, so that you choose a new one the next time.

**Important:** remember your PIN. The app can't show it to you.

**Forgot your PIN?** Delete the app and install it again. This also deletes your networks from this phone, so first make sure that another phone or the cloud has them.`,
    },
  },
  network_management: {
    title: 'Manage Networks',
    description1: {
      text: `# Manage Networks
You can have several networks, for example for your home and your office. The app controls one of them at a time.

To see all your networks, open the settings and tap **Leave**. Then tap a network:

- **Connect** opens it. Before that, choose setup mode or control mode.
- **Share** sends it to somebody else.
- **Archive** puts it into the archived networks. Tap **Unarchive** to use it again.
- **Forget** removes it from this phone. The devices keep working, but this phone can't control them anymore.

**Important:** without its file, a forgotten network is gone for good, and you have to reset and add all devices again. Share it first and keep the file in a safe place.

# Networks in the cloud
A network with a gateway is also stored in your Linvo Cloud account. To load it onto another phone, open the settings there and tap the account symbol at the top. Log in, tap **Synced networks** and then the download symbol next to the network.

If that phone has no networks yet, create a new one there first. You can remove it later with **Forget**.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Developers can reach the networks in their Linvo Cloud account over a web API. Its address is ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
Content will be added soon.`,
    },
  },
  app20: {
    title: 'App 2.0 Innovations',
    description1: {
      text: `# App 2.0 Innovations
Version 2 is a new app from the ground up:

- **Setup mode and control mode:** one for building your network, one for every day.
- **Home page:** your favorites and rooms at a glance.
- **Scenes** can include devices from all your rooms.
- **Schedules** turn your devices on and off by themselves.
- **Linvo Cloud:** control your devices by voice with Amazon Alexa.
- **Dark and light:** choose the theme that you like, or let it follow your phone.

Do you have a network from the first app? The page **Migration from App 1.x to App 2.x** shows you how to bring it along.`,
    },
  },
  mesh_network: {
    title: 'What is a “Mesh Network”?',
    description1: {
      text: `# What is a mesh network?
In a mesh network, every device can pass on messages to the others. Your phone only needs to reach one device, and the message finds its way through your home.

- **No internet needed:** your devices talk to each other over Bluetooth.
- **Far reach:** each mains-powered device makes the network larger.
- **Reliable:** if one device fails, messages take another way.
- **Secure:** all messages are encrypted. Only phones with your network can control your devices.`,
    },
  },
  network_range: {
    title: 'Range',
    description1: {
      text: `# Range
How far a device can reach depends on your home. Walls, ceilings and metal weaken the signal, open space doesn't.

Mains-powered devices pass messages on. Each additional one makes your network larger.

# If a device is unreachable
- Make sure that all mains-powered devices have power. Don't cut the power of your lights to turn them off. Use the app or a switch from your network.
- Add a mains-powered device between it and the next one.
- Go closer to your devices with your phone.

More tips are on the page **Place the device correctly**.`,
    },
  },
  supported_langauges: {
    title: 'Supported Languages',
    description1: {
      text: `# Supported Languages
The app speaks:

- Čeština
- Dansk
- Deutsch
- English
- Español
- Français
- Italiano
- Nederlands
- Norsk
- Polski
- Português
- Română
- Slovenčina
- Suomi
- Svenska
- Türkçe
- Русский
- 日本語
- 한국어
- 简体中文
- 繁體中文

It follows the language of your phone. If it doesn't speak that language yet, it takes the next one in your phone's list of languages, and otherwise English.

To change the language, change it in the settings of your phone and start the app again.`,
    },
  },
  supported_os: {
    title: 'Supported Operating Systems',
    description1: {
      text: `# Supported Operating Systems
- **Android:** version 7 or newer
- **iPhone and iPad:** iOS or iPadOS 16.4 or newer

Your phone or tablet needs Bluetooth. Keep its system up to date for the best connection.

# Why does Android ask for my location?
Up to Android 11, apps need access to the location to find Bluetooth devices. This app doesn't use your location for anything else.`,
    },
  },
  mainspowered_devices: {
    title: 'Mains Powered Devices',
    description1: {
      text: `# Mains Powered Devices
Lights, boxes, sockets and the gateway are always supplied with power. They do two jobs: their own, and passing messages on to other devices. The more of them you have, the better your network works.

Don't cut their power to turn lights off. Use the app, a switch or a sensor instead. A device without power can't

- be controlled,
- pass messages on,
- start a schedule.

**Warning:** have devices that are connected to mains power installed by a qualified electrician.`,
    },
  },
  batteypowered_devices: {
    title: 'Battery-Powered Devices',
    description1: {
      text: `# Battery-Powered Devices
Wall switches, remotes and some sensors run on batteries. To save energy, they sleep most of the time and wake up only when you use them. They don't pass messages on.

# Wake up a device
When you change the settings of a device, the app asks you to wake it up:

- **Switches and remotes:** press and hold any button until the device is connected.
- **Sensors:** move your hand in front of the sensor.

# Check the battery
Switch to setup mode and open the **Devices** tab. Open the device and its menu, and tap **Check battery**. The app also warns you on the home page when a battery is running low.`,
    },
  },
  group_management: {
    title: 'Manage groups',
    description1: {
      text: `Open the **Groups** tab to create a group and to change its devices.`,
    },
  },
  reset_update: {
    title: 'Reset and update',
    subtitle: 'Reset or update your devices',
    description1: {
      title: 'Reset or update a device',
      text: `Delete a device in the app to reset it. To update your devices, open the **Dashboard** and tap **Update firmware**.`,
    },
  },
  time_based_functionality: {
    title: 'Schedules',
    subtitle: 'Let your devices turn on and off by themselves',
    description1: {
      title: 'Create a schedule',
      text: `Open the **Schedules** tab in control mode to turn devices on and off at certain times.`,
    },
  },
  supported: {
    langauges: {
      title: 'Languages',
      subtitle: 'Languages of the app',
      description1: {
        title: 'Change the language',
        text: `The app speaks the language of your phone, or English if it doesn't know this language.`,
      },
    },
    devices: {
      title: 'Devices',
      subtitle: 'Devices that work with the app',
      description1: {
        title: 'Supported devices',
        text: `The app works with Orvanta devices for Linvo Mesh and with selected devices of other makers.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Mesh network',
      subtitle: 'How your devices talk to each other',
      description1: {
        title: 'What is a mesh network?',
        text: `In a mesh network, devices pass messages on to each other. Your phone only needs to reach one of them.`,
      },
    },
    provisioning: {
      title: 'Adding devices',
      subtitle: 'How a device joins your network',
      description1: {
        title: 'What happens when you add a device?',
        text: `When you add a device, it receives the keys of your network. From then on, it listens only to your network.`,
      },
    },
  },
} as const;
