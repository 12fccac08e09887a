/** What a device does, by the name of each fact. */
export type Facts = Map<string, string>;

const hex = (address: number) => address.toString(16).toUpperCase();

/** The words in which the devices and the app are compared. */
export const fact = {
  group: (address: number) => `group ${hex(address)}`,
  scene: (number: number) => `scene ${number}`,
  /** Some devices say more zeros than others. Where it is dark, nobody sees the colour. */
  light: (values: readonly number[]) => (values[0] === 0 ? '0' : String(values).replace(/(,0)+$/, '')),
  register: (index: number) => `schedule register ${index}`,
  planned: ({ action, hour, minute }: { action: number; hour: number; minute: number }) =>
    `action ${action} at ${hour}:${minute}`,
  /** Counts from 0, as the buttons of an element do. */
  button: (index: number) => `button ${index + 1}`,
  switches: (address: number) => `switches ${hex(address)}`,
  /** Where a button that recalls a scene sends "off". */
  endOf: (index: number) => `end of the scene on button ${index + 1}`,
  itsLamps: 'switches its lamps',
  scenesOf: (index: number) => `scenes of channel ${index + 1}`,
  recalls: (scene: number) => `recalls scene ${scene}`,
};
