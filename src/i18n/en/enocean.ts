/**
 * Guides the user in English through adding an EnOcean switch: choosing the type, naming and
 * placing it, picking the device that receives its signal, and then scanning a code or teaching in
 * by button. Each of the last two ways has a text that leads to the other. Single and double
 * switches need their own teach-in instructions because the button to hold is the upper one on the
 * first and the upper left one on the second. Durations have a separate singular, so 1 uses
 * `second` and 3 turns `seconds` into "3 seconds". `parent.count` takes two values, so 1 and 2
 * read "EnOcean switches: 1/2".
 */
export default {
  add_title: 'Add EnOcean switch',
  add_button: 'Add EnOcean switch',
  selection: {
    title: 'EnOcean',
    description:
      'EnOcean switches work without cables and batteries. A double switch has two rockers side by side.',
    single: 'EnOcean switch',
    double: 'EnOcean double switch',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Switch name',
  },
  position: {
    title: 'Position',
    instructions:
      'Put the switch where you want to use it.\nIt must be close to the device that receives its signal.',
  },
  parent: {
    title: 'Receiving device',
    description: 'Which device should receive the signal of the switch? Choose one that is close to it.',
    config_error: "This device can't take an EnOcean switch",
    almost: 'Almost there',
    ready: 'The device can now receive the signal of a switch. Next, tell it which switch is yours.',
    count: 'EnOcean switches: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'Scan QR code',
    instructions: 'Scan the QR code on the back of the switch',
    teach_in_instead: 'No QR code? Use the buttons',
    teaching: 'Adding the switch...',
    wrong_code: 'This code belongs to something else. Scan the one on the back of the switch.',
    no_answer: "The receiving device didn't answer. Scan the code again.",
  },
  teach_in: {
    title: 'Teach-in',
    instructions_single:
      "Press and hold the upper button twice, as long as shown here. If the app doesn't go on, do it again.",
    instructions_double:
      "Press and hold the upper left button twice, as long as shown here. If the app doesn't go on, do it again.",
    seconds: '{{seconds}} seconds',
    second: '1 second',
    scan_instead: 'Scan QR code instead',
  },
  orientation: {
    title: 'Orientation',
    missing: 'The switch needs one more press to work',
    instructions: 'Press the highlighted button, so that the switch knows which side is up',
  },
  room: {
    title: 'Room',
  },
} as const;
