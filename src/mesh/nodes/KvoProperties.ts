import { Effect } from 'effect';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';
import type { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { MessageStatusCode } from '@/bluetooth-mesh/values/statusCodes';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { MeshRefusedError } from '@/core/services/meshErrors';
import { MeshDbModel } from './MeshDbModel';

const { ModelUnBindAll } = KvoProperty.ids;

export const isKvoPropertiesModelId = (id: ModelId): boolean =>
  id.asNumber === Vendors.orvanta.KVO_PROPERTIES_SERVER.asNumber;

export const isKvoPropertiesServerModel = (model: MeshDbModel): model is KvoProperties =>
  isKvoPropertiesModelId(model.modelId);

/** The maker's own settings of a node. */
export class KvoProperties extends MeshDbModel {
  /** Binds every model of the node with one message, which travels under the application key itself. */
  bindAll(applicationKeyIndex: number) {
    return Effect.suspend(() =>
      this.node.mesh.sendAppMessage(
        Messages.KvoPropertySet(ModelUnBindAll, [applicationKeyIndex & 0xff, applicationKeyIndex >> 8, 0]),
        this.element.elementMeshAddress.asNumber,
        { accepts: ({ propertyId }) => propertyId === ModelUnBindAll },
      ),
    ).pipe(
      Effect.filterOrFail(
        ({ status }) => status === MessageStatusCode.Success,
        ({ status }) => new MeshRefusedError({ status }),
      ),
      Effect.tap(() => {
        this.logger.debug('Successfully bound all');
        this.node.mesh.handleBindAll(applicationKeyIndex);
        return Effect.promise(() => this.node.save());
      }),
      Effect.asVoid,
    );
  }
}
