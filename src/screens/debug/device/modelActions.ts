/*
 * The debug actions for a device's models: health, power up, lightness, ctl and hsl. Each action
 * sends one request and turns the reply into the line that the page shows. Some first bind the
 * model they need, while others rely on the bind button that stands before them, so the order of
 * the list is also a sensible order to press them in.
 */
import type { Message } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Device } from '@/devices/model/Device';
import { tk } from '@/i18n/tk';
import { decodeOnPowerUp } from '@/mesh/lights/onPowerUp';
import { action, type DebugSection } from './DebugAction';

const { mesh } = ModelId;

/**
 * Binds the application key to a model on the element that has the device's own address. Models on
 * its other elements are not touched.
 */
const bind = ({ models, deviceMeshAddress }: Device, model: ModelId): Promise<void> =>
  models.bindElementApplicationKey(model, deviceMeshAddress.asNumber);

/**
 * Serves both reading and setting, as the device answers either with the same kind of status.
 */
const powerUpText = ({ state }: Message<'GenericOnPowerUpStatus'>): string =>
  `got generic power up: ${decodeOnPowerUp(state)}`;

export const modelActions: DebugSection = {
  title: { key: tk.internal.debug.models.title },
  actions: [
    action('Test health fault', {
      log: 'onPressTestHealthFault',
      // A model handles only messages under an application key it is bound to, so the binding is
      // awaited first. If it fails, the test isn't sent and the page shows that error.
      run: async ({ device }) => {
        await bind(device, mesh.HEALTH_SERVER);
        return device.mesh.testHealthFault();
      },
      // Joining an empty list gives an empty string, which is shown as "none".
      answers: ({ faults }) => `got health fault: ${faults.join(', ') || 'none'}`,
    }),
    action('Get on power up', {
      log: 'get generic on power up',
      asks: 'get generic on power up',
      run: ({ device }) => device.mesh.getOnPowerUp(),
      answers: powerUpText,
    }),
    action('Set on power up', {
      log: 'set generic on power up: turnOff',
      asks: 'set generic on power up: turnOff',
      // The log and the text shown while waiting repeat this value by hand, so the three have to
      // be changed together.
      run: ({ device }) => device.mesh.setOnPowerUp('turnOff'),
      answers: powerUpText,
    }),
    action('Bind lightness', {
      log: 'onPressBindLightness',
      // No answers function is given, so the page shows "done" once the binding has succeeded.
      run: ({ device }) => bind(device, mesh.LIGHT_LIGHTNESS_SERVER),
    }),
    action('Get lightness', {
      log: 'onPressGetLightness',
      // Doesn't bind anything here; that is what the action before it is for.
      run: ({ device }) => device.mesh.getLightness(),
      answers: ({ present }) => `got lightness to ${present}`,
    }),
    action('Get lightness default', {
      log: 'getting lightness default',
      asks: 'getting lightness default',
      run: ({ device }) => device.mesh.getLightnessDefault(),
      answers: ({ defaultLightness }) => `got lightness default to ${defaultLightness}`,
    }),
    action('Set lightness default to 0', {
      log: 'onPressSetLightnessDefault: 0',
      asks: 'settting lightness 0',
      run: ({ device }) => device.mesh.setLightnessDefault(0),
      // Prints what the device reports and not what was sent, so a value that the device has
      // adjusted would be seen.
      answers: ({ defaultLightness }) => `did set lightness default to ${defaultLightness}`,
    }),
    action('Bind ctl', {
      log: 'onPressBindCtl',
      run: ({ device }) => bind(device, mesh.LIGHT_CTL_SERVER),
    }),
    action('Get ctl', {
      log: 'onPressGetCtl',
      run: ({ device }) => device.mesh.getLightCtl(),
      answers: ({ presentLightness, presentTemperature }) =>
        `got lightness to ${presentLightness} ${presentTemperature}`,
    }),
    action('Set ctl default to 0', {
      log: 'onPressSetCtlDefault',
      asks: 'setting ctl 0 800 0',
      run: async ({ device }) => {
        // The setup server is a model apart from the one that "Bind ctl" binds, so it needs a
        // binding of its own.
        await bind(device, mesh.LIGHT_CTL_SETUP_SERVER);
        return device.mesh.setCtlDefault(0, 800);
      },
      answers: ({ defaultLightness, defaultTemperature }) =>
        `set ctl default to ${defaultLightness} ${defaultTemperature}`,
    }),
    action('Bind hsl', {
      log: 'onPressBindHsl',
      run: ({ device }) => bind(device, mesh.LIGHT_HSL_SERVER),
    }),
    action('Get hsl', {
      log: 'onPressGetHsl',
      run: ({ device }) => device.mesh.getLightHsl(),
      answers: ({ presentLightness, presentHue, presentSaturation }) =>
        `got lightness to ${presentLightness} ${presentHue} ${presentSaturation}`,
    }),
    action('Set hsl default to 0', {
      log: 'onPressSetHslDefault',
      asks: 'setting hsl default 0 800 65535',
      run: async ({ device }) => {
        // As with ctl, the defaults belong to a separate setup model, which "Bind hsl" doesn't
        // cover.
        await bind(device, mesh.LIGHT_HSL_SETUP_SERVER);
        // Lightness, hue and saturation, in the order in which the answer prints them; 0xffff is
        // the 65535 of the text shown while waiting.
        return device.mesh.setHslDefault(0, 800, 0xffff);
      },
      answers: ({ defaultLightness, defaultHue, defaultSaturation }) =>
        `set hsl default to ${defaultLightness} ${defaultHue} ${defaultSaturation}`,
    }),
  ],
};
