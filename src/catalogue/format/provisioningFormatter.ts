const outputActions = new Map([
  [0, 'Not Supported'],
  [1, 'Blink'],
  [2, 'Beep'],
  [4, 'Vibrate'],
  [8, 'Output Numeric'],
  [16, 'Output Alpha Numeric'],
]);

const inputActions = new Map([
  [0, 'Not supported'],
  [1, 'Push'],
  [2, 'Twist'],
  [4, 'Input Number'],
  [8, 'Input Alpha Numeric'],
]);

/** How a device that joins the network could prove itself to the user. */
export const provisioningFormatter = {
  getOutputOOBDescription: (action: number): string => outputActions.get(action) ?? 'Unknown',
  getInputOOBDescription: (action: number): string => inputActions.get(action) ?? 'Unknown',
};
