import { Effect } from 'effect';
import { afterEach, expect, test } from 'vitest';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { openBench } from '@/simulator/bench/openBench';
import { controllerLines } from './createModelUIController';
import { ModelUIController } from './ModelUIController';
import { ModelUIControllerWithTransaction } from './ModelUIControllerWithTransaction';

const { GENERIC_ON_OFF_SERVER, GENERIC_LEVEL_SERVER, LIGHT_LIGHTNESS_SERVER } = ModelId.mesh;

class SwitchController extends ModelUIControllerWithTransaction {
  isOn: boolean | undefined;

  set = (isOn: boolean) =>
    this.sendAccessMessageWithResponse(
      Messages.GenericOnOffSet(isOn, this.nextTransactionId),
      Messages.isGenericOnOffStatus,
    ).pipe(Effect.timeout(2000));

  protected override processMeshMessage(message: AccessMessage): void {
    if (Messages.isGenericOnOffStatus(message)) this.isOn = message.present;
    else super.processMeshMessage(message);
  }
}

const lines = [...controllerLines];
afterEach(() => void controllerLines.splice(0, controllerLines.length, ...lines));

test('a request ends with the answer, which then shows, and a lost one ends too', async () => {
  controllerLines.splice(0, controllerLines.length, {
    model: GENERIC_ON_OFF_SERVER,
    controller: SwitchController,
  });
  const { nodes, hardware, simulator } = await openBench({
    devices: ['com.orvanta.led.white', 'com.orvanta.led.white'],
  });
  const [first, second] = nodes.map(
    (node) => node.elements[0]!.getModel(GENERIC_ON_OFF_SERVER)!.uiController as SwitchController,
  );
  await runPromiseSafe(first!.set(true));
  expect([first!.isOn, hardware[0]!.isOn]).toEqual([true, true]);
  hardware[0]!.fail({ does: 'lose the answer', times: 1 });
  await expect(runPromiseSafe(first!.set(false))).rejects.toMatchObject({ _tag: 'TimeoutError' });
  await runPromiseSafe(second!.set(true));
  await runPromiseSafe(first!.set(false));
  expect([first!.isOn, second!.isOn]).toEqual([false, true]);
  const numbers = simulator.log.messages.flatMap(({ name, payload }) =>
    name === 'GenericOnOffSet' ? [payload[1]] : [],
  );
  expect(numbers).toEqual(numbers.map((_, index) => (numbers[0]! + index) % 256));
});

test('models whose state is one share a controller, others get one of their own', async () => {
  controllerLines.splice(
    0,
    controllerLines.length,
    { model: GENERIC_ON_OFF_SERVER, controller: SwitchController, sharedWith: LIGHT_LIGHTNESS_SERVER },
    { model: LIGHT_LIGHTNESS_SERVER, controller: ModelUIControllerWithTransaction },
  );
  const { nodes } = await openBench({ devices: ['com.orvanta.led.white', 'com.orvanta.socket.actuator'] });
  const [lamp, socket] = nodes.map((node) => node.findElementForModel(GENERIC_ON_OFF_SERVER)!);
  const controllerOf = (element: typeof lamp, id: ModelId) => element!.getModel(id)?.uiController;
  const shared = controllerOf(lamp, LIGHT_LIGHTNESS_SERVER);
  expect(controllerOf(lamp, GENERIC_ON_OFF_SERVER)).toBe(shared);
  expect(shared).toBeInstanceOf(ModelUIControllerWithTransaction);
  expect(controllerOf(socket, GENERIC_ON_OFF_SERVER)).toBeInstanceOf(SwitchController);
  expect(controllerOf(lamp, GENERIC_LEVEL_SERVER)?.constructor).toBe(ModelUIController);
});

test('a model counts as bound once its device has bound it', async () => {
  const { nodes, hardware } = await openBench({ devices: ['com.orvanta.led.white'] });
  const model = nodes[0]!.elements[0]!.getModel(GENERIC_ON_OFF_SERVER)!;
  model.bind.clear();
  const { uiController } = model;
  hardware[0]!.fail({ does: 'refuse', message: 'ModelAppBind', times: 1 });
  await uiController.bind();
  expect(uiController.bound).toBe(false);
  await uiController.bind();
  expect(uiController.bound).toBe(true);
});
