/*
 * Follows one lamp through `DemoHome`, plugged into the mesh library as its responder. The steps
 * build on each other, since the devices keep their state between messages.
 */
import { expect, test } from 'vitest';
import { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { fromHex } from '@/bluetooth-mesh/values/bytes';
import home from '@/mesh/fixtures/home.json';
import { decodeLinvoSync } from '@/mesh/formats/networkDocument';
import { DemoHome } from './DemoHome';

test('the devices of a demo network answer as if they were there', async () => {
  const network = decodeLinvoSync(home);
  const [lamp] = network.nodes;
  const library = new BleMeshLibrary();
  let nodes: typeof network.nodes = [];
  library.demoResponder = new DemoHome(() => ({ appKeys: network.appKeys, nodes })).respond;
  const address = Number.parseInt(lamp!.unicastAddress, 16);
  const ask = (message: AccessMessage, destination = address, key = network.appKeys[0]!.key) =>
    library.sendAccessMessage(message, destination, false, fromHex(key));
  const lightness = () => ask(Messages.LightLightnessGet());

  // The network has no nodes yet, so nobody answers. The lamp stays unknown, which makes the next
  // request read the network again.
  expect(await lightness()).toBeUndefined();
  nodes = network.nodes;
  const [value] = lamp!.kvo_devices[0]!.value;
  expect(await lightness()).toMatchObject({ present: value });
  // The device key is none of the application keys, so the lamp doesn't hear the message.
  expect(await ask(Messages.LightLightnessGet(), address, lamp!.deviceKey)).toBeUndefined();
  const livingRoom = network.kvo_groups[1]!.multicastAddress;
  // Unacknowledged, so there is no answer; only the lightness of 0 afterwards shows that the lamp
  // obeyed.
  expect(await ask(Messages.GenericOnOffSetUnacknowledged(false, 1), livingRoom)).toBeUndefined();
  expect(await lightness()).toMatchObject({ present: 0 });
});
