/**
 * Carries the English texts for firmware updates, both for one device and for several in a row,
 * from the search through preparation and transfer to success or failure. Base firmware and
 * firmware have separate titles and hints, so the step shown must match the part being written.
 * Some texts rely on the exact form of what is added: `total.progress` has no percent sign of its
 * own, so the value must bring it, as in "40%", and `location_hint` ends in a space so that
 * something can follow it directly. Counters take two values, so 3 and 8 give "Devices updated: 3
 * of 8". The `loading` steps are spelled `step1`, unlike `step_1` in the device configuration
 * texts.
 */
export default {
  title: 'Update {{deviceName}}',
  search: 'Searching for the device',
  successful: 'Update successful',
  failure: 'Update failed',
  location: 'Go to the device',
  time: 'Wait for the update',
  procedure_overview: 'How it works',
  search_hint: 'Wait until it is connected',
  successful_hint: 'Enjoy your updated device!',
  failure_hint: 'The device was not updated. Please try again.',
  toast_progress: 'Updating...',
  location_hint: 'Your device is here: ',
  time_hint:
    'This takes about two minutes. Meanwhile, the device may turn off and on and does not react. Keep the app open.',
  news: {
    title: "What's new",
    hint: 'Version {{to}} replaces {{from}} and makes the device more reliable. Its settings stay as they are.',
  },
  prepare: {
    title: 'Prepare the device',
    hint: 'The device is put into update mode automatically',
  },
  found: {
    title: 'Device found',
    hint: 'Please stay close to the device',
    unknown_name: 'Unknown device',
  },
  execute: {
    title: 'Update firmware',
    bootloader: 'Update base firmware',
    hint: 'Wait until the firmware has been updated',
    bootloader_hint: 'Wait until the base firmware has been updated',
  },
  placeholder: {
    title: 'No devices found',
    description: 'There are no devices close to you.',
  },
  complete_multiple: {
    room: 'Done!',
    button: 'Done',
    room_hint: '{{room}} is up to date',
    battery: {
      devices: 'Battery-powered devices',
      devices_hint: '{{done}} of {{total}} updated',
    },
    power: {
      devices: 'Mains-powered devices',
    },
  },
  fast: {
    successful: 'Already up to date',
    successful_hint: 'The device has the latest firmware',
  },
  restore: {
    config: 'Restore configuration',
    config_hint: 'The device gets its previous configuration back',
  },
  migrate: {
    config: 'Update configuration',
    config_hint: 'The configuration is adapted to the new firmware',
  },
  total: {
    title: 'Current step',
    progress: 'Total progress: {{percent}}',
    label: 'Devices updated: {{done}} of {{total}}',
    update: {
      prepare_step: 'Prepare the device',
      bootloader_step: 'Update base firmware',
      firmware_step: 'Update firmware',
    },
  },
  battery_label: {
    title: 'Battery-powered devices',
    description: 'Keep the device awake: press and hold one of its buttons until the update is finished.',
  },
  button: {
    start: 'Start update',
  },
  provisioning: {
    title: 'Update required',
    subtitle: 'Update the device now, so that it works well and reliably in your network.',
    button: 'Update device',
  },
  settings: {
    title: 'Devices in update mode',
  },
  loading: {
    title: 'Updating device',
    step1: 'Connecting to the device',
    step2: 'Updating the device',
    step3: 'Checking the update',
  },
  success: {
    title: 'Update completed!',
    description: 'The device has been updated successfully',
  },
} as const;
