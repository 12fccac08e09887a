/** The phone that the browser and the tests run on. Scenarios read it and change it. */
export class SimulatedPhone {
  os: { name: 'android' | 'ios'; version: number } = operatingSystemFromAddress();
}

function operatingSystemFromAddress(): SimulatedPhone['os'] {
  const address = globalThis.location?.search ?? '';
  return new URLSearchParams(address).get('platform') === 'ios'
    ? { name: 'ios', version: 17 }
    : { name: 'android', version: 34 };
}

export const simulatedPhone = new SimulatedPhone();
