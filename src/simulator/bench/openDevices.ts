/*
 * Puts a second `DeviceStore`, made from the seeded document, on top of an open bench. Its network
 * is a hand-made object that borrows keys, library and sending functions from the bench's real
 * network and answers the rest with fixed values. What the mesh transport hears is passed on to
 * the nodes of this store. The result is the bench with `deviceStore`, `outputs` and `tell`
 * replaced, and here `tell` takes the message first and the address second.
 */
import { onTestFinished, vi } from 'vitest';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import type { DeviceType } from '@/catalogue/vendorMap';
import { runPromiseSafe, runSyncSafe } from '@/core/runtime/linvoRuntime';
import { MeshService } from '@/core/services/MeshService';
import { mmkvService } from '@/core/services/MMKVService';
import { TranslationService } from '@/core/translation/TranslationService';
import type { DeviceGroup, DeviceNetwork } from '@/devices/model/DeviceNetwork';
import { DeviceStore } from '@/devices/store/DeviceStore';
import type { Piece } from '../home/seedNode';
import { openBench } from './openBench';

/** The bench with the app's own devices, and a group that none of them is in. */
export async function openDevices(devices: readonly (DeviceType | Piece)[]) {
  const bench = await openBench({ devices });
  const { document, library, network: nodeNetwork, hardware } = bench;
  const translationService = new TranslationService();
  // Awaited before the store is made, which gets the service in its constructor.
  await runPromiseSafe(translationService.init());

  // Gives the four addresses 0xc100 to 0xc103, which lie in the mesh range for groups.
  const addressOf = (role: number) => MeshAddress.fromNumber(0xc100 + role);
  const group = {
    id: 'group',
    multicastAddress: addressOf(0),
    multicastAddress2: addressOf(1),
    multicastAddress3: addressOf(2),
    multicastAddress4: addressOf(3),
  } as DeviceGroup;
  let tid = 0;
  // The cast at the end keeps the type checker from noticing a missing member, so whatever else
  // the devices come to read from their network has to be added here by hand.
  const network = {
    id: nodeNetwork.id,
    applicationKey: nodeNetwork.applicationKey,
    meshSendAccessMessage: nodeNetwork.meshSendAccessMessage,
    meshSendAccessMessageUnacknowledged: nodeNetwork.meshSendAccessMessageUnacknowledged,
    bleMeshLibrary: library,
    isNetworkConnected: true,
    uiConnectionTask: null,
    groupStore: { groups: [], roomGroups: [], groupSelected: null },
    sceneStore: { scenes: [] },
    shouldAllPublishStatusToGroups: false,
    ctx: {
      ...nodeNetwork.ctx,
      networkStore: { addProvisioningLogPoint() {}, connectionStore: { didResetNode() {} } },
    },
    // Counts 1 to 255, then 0, and so stays within one byte.
    nextTID: () => ++tid % 256,
    save: async () => true,
    willDeleteDevice() {},
  } as unknown as DeviceNetwork;
  const { backupStore } = nodeNetwork;
  const deviceStore = new DeviceStore(
    { network, mmkvService, backupStore, translationService },
    document.nodes,
  );

  // The source is the address of an element, not necessarily the first of its node, so each node
  // is asked whether it has it. A message from an address that no node has is dropped.
  const receive = (message: AccessMessage) => {
    const source = message.source!.asNumber;
    deviceStore.nodes
      .find((node) => node.hasElementWithMeshAddress(source))
      ?.handleMeshMessage(source, message);
  };
  const transport = runSyncSafe(MeshService);
  transport.addMessageListener(receive);
  // Removal needs the same function that was added. Without it, this store would go on hearing the
  // messages of later tests.
  onTestFinished(() => transport.removeMessageListener(receive));

  return {
    ...bench,
    group,
    deviceStore,
    /** What the devices show, once all messages have arrived. */
    async outputs() {
      await vi.advanceTimersByTimeAsync(50);
      return hardware.map((device) => device.outputs[0]);
    },
    /** A message to all members of the group, or to those that listen to another one of its addresses. */
    tell: ({ opcode, payload }: AccessMessage, address = group.multicastAddress) =>
      library.asyncSendAccessMessageUnacknowledged(
        address.asNumber,
        opcode.value,
        payload,
        false,
        nodeNetwork.applicationKey.raw,
      ),
  };
}
