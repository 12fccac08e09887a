export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# General information
Zentrio boxes bring your furniture lights into the network. You plug lights and other devices into the ports of the box and control each of them in the app.

1: Add the box like any other device.
2: Open the page of the box and tap **Add devices**.
3: Choose for each port what is plugged in, then tap **Next**.

Some boxes know their lights already and are ready to use right away.

# Box with 6 ports
![Box with 6 ports](local://img1)
1: Power input
2: Power output
3: Ports for lights and other devices
4: Sensor port

# Box with 4 ports
![Box with 4 ports](local://img2)
1: Power input
2: Power output
3: Ports for lights and other devices

# Box with 2 ports
![Box with 2 ports](local://img3)
1: Power input
2: Power output
3: Ports for lights and other devices

# Functions of the box
![Reset button and status LED](local://img4)
1: Reset button
2: Status LED

- The box passes messages on to other devices.
- A sensor in the sensor port can control any group.
- You can teach in an EnOcean switch.
- Have you plugged in something else? Switch to setup mode and open the **Devices** tab. Open the page of the box and its menu, and tap **Reconfigure**.

Where to put the box is described on the page **Place the device correctly**.`,
    },
  },
  wallswitch: {
    title: 'Wall Switch',
    description1: {
      text: `# Wall Switch
The wall switch runs on a battery, so you can put it wherever you like. Each of its buttons can control a room, a group or a scene.

# Connect all buttons at once
1: Switch to setup mode and open the **Devices** tab.
2: Open the page of the switch and tap **Quick setup**.
3: Choose a group, a room or some devices.
4: Press and hold any button of the switch when the app asks you to wake it up.

# Connect each button on its own
1: Switch to setup mode and open the **Devices** tab.
2: Open the page of the switch and tap **Customize**.
3: Tap a button in the picture, then **Connect**, and choose what it controls.
4: Choose what happens when you press the button, hold it or press it twice.
5: Tap **Save** and wake up the switch.

# Connect a button to something else
Tap the swap icon in the **Controls** section.

_Tip_: Does the switch react slowly? Open its menu and tap **Check battery**.`,
    },
  },
  wallswitch_us: {
    title: 'US Wall Switch',
    description1: {
      text: `# US Wall Switch
This is the wall switch for the US. It runs on a battery. Each of its buttons can control a room, a group or a scene.

1: Switch to setup mode and open the **Devices** tab.
2: Open the page of the switch and tap **Quick setup**.
3: Choose a group, a room or some devices.
4: Press and hold any button of the switch when the app asks you to wake it up.

To connect each button on its own, tap **Customize** instead of **Quick setup**.`,
    },
  },
  remote: {
    title: 'Remote Control',
    description1: {
      text: `# Remote Control
The remote has six channels. Each channel controls a group or a room of its own.

![The controls of the remote](local://img1)

1: **Center button:** a short press turns the group on, a long press turns it off.
2: **Control wheel:** makes your lights brighter or darker, and changes the white tone and the color.
3: **Buttons A, B and C:** activate your scenes and presets.

# Connect a channel
1: Switch to setup mode and open the **Devices** tab.
2: Open the remote and choose a channel from 1 to 6.
3: Tap **Connect** and choose a group, a room or some devices.
4: Press and hold any button of the remote when the app asks you to wake it up.

# Choose scenes for the buttons
![The channels and scene buttons of the remote](local://img2)
1: Channels 1 to 6
2: Scene buttons A, B and C

Open the channel and tap **Button A**, **Button B** or **Button C**. Then choose a scene or a preset, and tap **Save** or **Done**. Each channel has its own scenes.

# Reset the remote
![The reset button of the remote](local://img3)

The best way is to delete the remote in the app while you are connected to your network. If this isn't possible, use the reset button as described in the manual.`,
    },
  },
  remote_eco: {
    title: 'Eco Remote Control',
    description1: {
      text: `# Eco Remote Control
The eco remote controls one group or one room.

![The eco remote](local://img1)

- **Control wheel:** makes your lights brighter or darker, and changes the white tone and the color.
- **Buttons 1 to 4:** activate your scenes and presets.

# Connect the remote
1: Switch to setup mode and open the **Devices** tab.
2: Open the remote and tap **Connect**.
3: Choose a group, a room or some devices.
4: Press and hold any button of the remote when the app asks you to wake it up.

# Choose scenes for the buttons
Open the remote and tap one of the buttons. Then choose a scene or a preset, and tap **Save** or **Done**.`,
    },
  },
  furniture_switch: {
    title: 'Furniture Switch',
    description1: {
      text: `# Furniture Switch
The furniture switch is a small switch for your furniture. It runs on a battery and controls one group or one room.

1: Switch to setup mode and open the **Devices** tab.
2: Open the page of the switch and tap **Connect**.
3: Choose a group, a room or some devices.
4: Press and hold any button of the switch when the app asks you to wake it up.

You can now turn your lights on and off, dim them, and change their white tone and color.

To connect the switch to something else, tap the swap icon in the **Controls** section.`,
    },
  },
  two_channel_interface: {
    title: '2-Channel Interface (80-230V)',
    description1: {
      text: `# 2-Channel Interface (80-230V)
The interface makes ordinary wall switches part of your network. It has two inputs for switches and one output for a lamp. In the app, it is called **2-channel switch**.

**Warning:** this device is connected to mains power. Have it installed by a qualified electrician.

1: Add the interface like any other device. You now find it twice in your list of devices: the entry with the bulb is the lamp at its output, the entry with the switch stands for the two inputs.
2: Open the entry with the switch.
3: Tap **Quick setup** and choose the group or the room that your switches control.

To give each input its own task, tap **Customize** instead.`,
    },
  },
  four_channel_interface: {
    title: '4-Channel Interface (Battery)',
    description1: {
      text: `# 4-Channel Interface (Battery)
The interface makes up to four ordinary push buttons part of your network. It runs on a battery. In the app, it is called **4-channel switch**.

1: Connect your push buttons as shown in the manual of the interface.
2: Add the interface like any other device. Press and hold one of the push buttons to keep it awake.
3: Open it and tap **Quick setup** to connect all buttons to one group or room, or tap **Customize** to connect each button on its own.`,
    },
  },
  motion_sensor: {
    title: 'Motion Sensor',
    description1: {
      text: `# Motion Sensor
The furniture sensor turns your lights on when it detects motion, and off again when nobody is there. There is one with a battery and one for mains power.

1: Switch to setup mode and open the **Devices** tab.
2: Open the sensor and tap **Connect**.
3: Choose a group, a room or some devices.
4: For the sensor with a battery: move your hand in front of it when the app asks you to wake it up.

# Set how it reacts
Switch to setup mode and open the **Devices** tab. Open the sensor and tap **Settings**:

- **Brightness threshold:** the sensor reacts only when it is dark enough.
- **Turn-off delay:** how long the lights stay on after the last motion.
- **Fade-out time:** how slowly the lights go out.
- **Turn-on delay:** how long the sensor waits before it turns the lights on.

Do you want softer light at night? Tap **When motion is detected**, choose a preset and tap **Connect**.`,
    },
  },
  zentrio_sensors: {
    title: 'Zentrio Sensors',
    description1: {
      text: `# Zentrio Sensors
Some boxes have a sensor port for a switch, a dimmer or a motion sensor in your furniture.

1: Plug the sensor into the sensor port of the box.
2: Switch to setup mode and open the **Devices** tab.
3: Open the page of the box and its menu, and tap **Reconfigure**.
4: Turn on **Sensor port** and tap **Next**.
5: Open the sensor, which is now in your list of devices, and tap **Connect**.
6: Choose what the sensor controls. This can be any group or room, not only the lights of this box.`,
    },
  },
  modul_q: {
    title: 'Modul Q - Ceiling Light',
    description1: {
      text: `# Modul Q - Ceiling Light
Modul Q is a ceiling light by Rozize with tunable white: you choose between warm and cool light.

- **Brightness:** open the light and drag the ring.
- **White tone:** open the light and tap **Color temperature**.
- **After a power outage:** open the menu of the light, tap **Settings** and choose how it starts.

**Warning:** this light is connected to mains power. Have it installed by a qualified electrician.`,
    },
  },
  cubic: {
    title: 'Cubic - Ceiling Light',
    description1: {
      text: `# Cubic - Ceiling Light
Cubic is a ceiling light by Rozize with tunable white: you choose between warm and cool light.

- **Brightness:** open the light and drag the ring.
- **White tone:** open the light and tap **Color temperature**.
- **After a power outage:** open the menu of the light, tap **Settings** and choose how it starts.

**Warning:** this light is connected to mains power. Have it installed by a qualified electrician.`,
    },
  },
  q_four: {
    title: 'Q Four - Ceiling Light',
    description1: {
      text: `# Q Four - Ceiling Light
Q Four is a ceiling light by Rozize with tunable white: you choose between warm and cool light.

- **Brightness:** open the light and drag the ring.
- **White tone:** open the light and tap **Color temperature**.
- **After a power outage:** open the menu of the light, tap **Settings** and choose how it starts.

**Warning:** this light is connected to mains power. Have it installed by a qualified electrician.`,
    },
  },
  zen: {
    title: 'ZEN - Ground Level Light',
    description1: {
      text: `# ZEN - Ground Level Light
ZEN is a light by Rozize that stands on the floor. It has tunable white: you choose between warm and cool light.

- **Brightness:** open the light and drag the ring.
- **White tone:** open the light and tap **Color temperature**.
- **After a power outage:** open the menu of the light, tap **Settings** and choose how it starts.

_Tip_: Turn the light off in the app or with a switch, and leave it plugged in. Without power, it can't pass messages on to other devices.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
The Lighting Pad Lounge by Rozize has two lights, one shining down and one shining up, and a sensor for each of them. In the app, you find them when you open the lighting pad:

- **Downlight** and **Uplight:** set the brightness and the white tone of each light.
- **Downlight sensor** and **Uplight sensor:** at first, the sensors control the lights of the pad itself.

# Let a sensor control something else
1: Switch to setup mode and open the **Devices** tab.
2: Open the sensor.
3: Tap the swap icon in the **Controls** section.
4: Choose a group, a room or some devices.

If you don't need the sensors, tap **Turn off sensors** on the page of the lighting pad.`,
    },
  },
  gateway: {
    title: 'Gateway & Amazon Alexa',
    description1: {
      text: `# Gateway & Amazon Alexa
The Linvo Mesh Gateway connects your network to the internet. You can then control your devices by voice with Amazon Alexa.

# Set up the gateway
1: Add the gateway like any other device.
2: Connect it to your router with an Ethernet cable.
3: Switch to control mode. Under **Configure Gateway** on the home page, tap **Start configuration** and follow the steps. You need a Linvo Cloud account, which you can create on the way.

# Use WiFi instead of a cable
Open the settings in setup mode and tap **Expert settings**. Turn on **Activate expert settings**, then **Enable WiFi option**. The setup of the gateway now shows the button **Use WiFi instead**.

# Link Alexa
1: Install the Alexa app and log in with your Amazon account.
2: Switch to control mode. Open the settings and tap **Gateway**.
3: Tap **Link Alexa Skill**.
4: Allow Alexa to control your devices.
5: Let Alexa search for new devices.

You can now say, for example, "Alexa, turn on the kitchen".`,
    },
  },
  ledvance_socket: {
    title: 'Ledvance Socket',
    description1: {
      text: `# Ledvance Socket
With this socket, you can turn any lamp or appliance on and off in the app.

1: Plug the socket in and add it like any other device.
2: Open the socket's page and tap the button to turn it on or off.

You can put the socket into rooms and groups together with your Orvanta devices, but not into scenes.`,
    },
  },
  jung_wallswitch: {
    title: 'JUNG HOME Wall Switch',
    description1: {
      text: `# JUNG HOME Wall Switch
_Note_: JUNG HOME products are not made by ORVANTA. ORVANTA has no influence on their hardware and firmware. Their firmware is updated only in the app by Jung.

**Warning:** this product is connected to mains power. Have it installed by a qualified electrician.

## Set up the switch
1: Add the switch like any other device. If it isn't in the list, remove it from the app by Jung and reset it first.
2: Open the page of the switch. If the picture doesn't match your switch, tap **Change layout** and choose your buttons or rockers.
3: Tap **Quick setup** to connect all buttons at once, or **Customize** to connect each button on its own.

## Good to know
The switch knows two gestures: press and hold.`,
    },
  },
  jung_socket: {
    title: 'JUNG HOME SCHUKO Socket',
    description1: {
      text: `# JUNG HOME SCHUKO Socket
_Note_: JUNG HOME products are not made by ORVANTA. ORVANTA has no influence on their hardware and firmware. Their firmware is updated only in the app by Jung.

**Warning:** this product is connected to mains power. Have it installed by a qualified electrician.

## Set up the socket
1: Add the socket like any other device. If it isn't in the list, remove it from the app by Jung and reset it first.
2: Open the socket's page. If the app says that it isn't configured yet, tap **Configure**.
3: Tap the button to turn the socket on or off.

## Good to know
You can put the socket into rooms and groups, but not into scenes. Schedules for it must repeat on at least one day of the week.`,
    },
  },
  steinel_devices: {
    title: 'Steinel Devices',
    description1: {
      text: `# Steinel Devices
You can use Steinel lights and motion sensors with Bluetooth Mesh together with your other devices. Add them like any other device.

- **Lights:** open the light to turn it on or off and to dim it.
- **Lights with a sensor:** the light and its sensor are devices of their own in your list.
- **Sensors:** open the sensor, tap **Connect** and choose what it controls.

**Warning:** these devices are connected to mains power. Have them installed by a qualified electrician.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# EnOcean Switch
An EnOcean switch needs no battery. A mains-powered device nearby receives its signal and passes it on.`,
    },
  },
} as const;
