export default {
  title: "Something doesn't work?",
  subtitle: 'A light stays dark, a switch does nothing',
  description1: {
    text: `# A light stays dark
1: **Does it have power?** Look for an ordinary wall switch or a socket that is turned off, and check the fuse. Your light needs power all the time.
2: **Turn it on in the app.** If it shines now, nothing is broken: it had been turned off or dimmed.
3: **Does the app call it unreachable?** Go close to the light. If this helps, it is too far away from your other devices, as described on the page **Range**.
4: **Does the app say that it is on?** Then check the bulb, or the plug of the light in its box.

Still dark? Switch its power off and on again, and wait a few seconds.

# A switch or a remote does nothing
1: Switch to setup mode and open the **Devices** tab.
2: Open the switch or the remote. If it isn't connected to anything yet, choose what it controls.
3: Open its menu and tap **Check battery**.
4: Take it closer to your lights and try again.

# All devices are unreachable
- Turn on Bluetooth on your phone, and allow the app to use it.
- Make sure that at least one mains-powered device near you has power.
- Close the app and open it again.

# A new device isn't in the list
The page **Add device** tells you what to check. A device that was in use before has to be reset first, as described on the page **Reset Device**.`,
  },
} as const;
