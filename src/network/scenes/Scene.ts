import type { DeviceStore } from '@/devices/store/DeviceStore';
import { encodeAddress } from '@/mesh/formats/addressText';
import type { SceneJson } from '@/mesh/formats/configDb';
import type { KvoSceneJson } from '@/mesh/formats/sceneRecord';

/** A state that devices keep under a number. */
export class Scene {
  constructor(
    private readonly ctx: { deviceStore: DeviceStore },
    private record: KvoSceneJson,
  ) {}

  get id() {
    return this.record.id;
  }

  get deviceSettings() {
    return this.record.deviceSettings;
  }

  get asKvoJson(): KvoSceneJson {
    return this.record;
  }

  get asLinvoJson(): SceneJson {
    const { name, sceneNumber, deviceSettings } = this.record;
    const members = Object.keys(deviceSettings).map((id) => this.ctx.deviceStore.findById(id));
    return {
      name,
      number: encodeAddress(sceneNumber),
      addresses: members.flatMap((device) => device?.deviceMeshAddress?.asString ?? []),
    };
  }

  removeDevice(deviceId: string): void {
    const { [deviceId]: _removed, ...deviceSettings } = this.record.deviceSettings;
    this.record = { ...this.record, deviceSettings };
  }
}
