/*
 * Lists the debug actions for the scenes of a device: binding the scene server, reading the
 * current scene and the register, and several ways of deleting. The ways differ in what they
 * touch. "Delete all" walks the scene store of the network and tells the device about each
 * removal, while the vendor and virtual ones only ask the mesh side and leave that store alone.
 * The reset runs a task for the whole node first and changes the store after it.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { MeshMissingResponseError } from '@/core/services/meshErrors';
import { tk } from '@/i18n/tk';
import { action, type DebugSection } from './DebugAction';

const texts = tk.internal.debug.scenes;

export const sceneActions: DebugSection = {
  title: { key: texts.title },
  actions: [
    action(
      { key: texts.bind },
      {
        log: 'bind scene server',
        run: ({ device: { models, deviceMeshAddress } }) =>
          models.bindElementApplicationKey(ModelId.mesh.SCENE_SERVER, deviceMeshAddress.asNumber),
      },
    ),
    action(
      { key: texts.get },
      {
        log: 'onPressSceneGet',
        run: ({ device }) => device.mesh.asyncSceneGet(device.deviceMeshAddress.asNumber),
        answers: ({ currentScene }) => `current scene ${currentScene}`,
      },
    ),
    action(
      { key: texts.get_register },
      {
        log: 'onPressSceneRegisterGet',
        run: ({ device }) => device.mesh.asyncSceneRegisterGet(device.deviceMeshAddress.asNumber),
        answers: ({ sceneList }, { device }) =>
          `current scenes at ${device.deviceMeshAddress}: ${JSON.stringify(sceneList)}`,
      },
    ),
    action(
      { key: texts.delete_all },
      {
        log: 'onPressSceneRegisterDeleteAll',
        run: async ({ device, network }) => {
          for (const scene of network.sceneStore.scenes) {
            // Scenes without this device cause neither a save nor a message.
            if (!scene.members.has(device)) continue;
            scene.members.dismiss(device);
            // The removal is saved before the device is told. If `tellDevice` rejects, the loop
            // ends with this removal stored and the later scenes unchanged.
            await network.save();
            await scene.members.tellDevice(device);
          }
          await network.save();
        },
      },
    ),
    action(
      { key: texts.delete_vendor },
      {
        log: 'onPressDeleteViaVendor',
        run: ({ device }) => device.mesh.deleteScenes(),
        answers: () => 'deleted scenes',
      },
    ),
    action(
      { key: texts.delete_virtual },
      {
        log: 'onPressDeleteAllVirtual',
        run: async ({ device }) => {
          // Parts are handled one after another, and a rejection leaves the remaining ones as they
          // were.
          for (const part of device.getVirtualDevices()) await part.mesh.deleteScenes();
        },
      },
    ),
    action('Reset default scenes', {
      log: 'reset default scenes',
      run: async ({ device: { node }, network }) => {
        // Loaded when the action runs, so listing the actions does not load the provisioning task.
        const { SceneTask, isSceneTaskErrorState } = await import('@/pipelines/provisioning/SceneTask');
        const task = new SceneTask({ node, network });
        await task.configureScene();
        // `configureScene` can resolve although the task ended in an error state, so the state is
        // checked too. Throwing here keeps the members below as they are.
        if (isSceneTaskErrorState(task.sceneConfigState)) throw new MeshMissingResponseError();
        // Covers all devices of the node, not just the chosen one, with a single save after both
        // loops.
        for (const scene of network.sceneStore.basicScenes) {
          for (const each of node.devices) scene.members.forget(each);
        }
        await network.save();
      },
    }),
  ],
};
