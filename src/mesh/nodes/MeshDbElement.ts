import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { ElementJson } from '../formats/configNode';
import { isKvoPropertiesModelId, KvoProperties } from './KvoProperties';
import { MeshDbModel } from './MeshDbModel';
import type { MeshDbNode } from './MeshDbNode';
import type { NodeContext } from './NodeContext';

export interface ElementContext {
  node: MeshDbNode;
  meshLib: NodeContext['meshLib'];
}

/** A part of a node with an address of its own. */
export class MeshDbElement {
  readonly index: number;
  readonly location: string;
  readonly name: string;
  private readonly modelNumbers: readonly number[];
  private createdModels: readonly MeshDbModel[] | undefined;

  constructor(
    readonly ctx: ElementContext,
    private readonly record: ElementJson,
  ) {
    this.index = record.index;
    this.location = record.location;
    this.name = record.name ?? '';
    this.modelNumbers = record.models.map(({ modelId }) => Number.parseInt(modelId, 16));
  }

  /** Made on first use: a large home has thousands, and few of them are ever asked for anything. */
  get models(): readonly MeshDbModel[] {
    this.createdModels ??= this.record.models.map((record) => {
      const Model = isKvoPropertiesModelId(ModelId.fromString(record.modelId)) ? KvoProperties : MeshDbModel;
      return new Model({ element: this, meshLib: this.ctx.meshLib }, record);
    });
    return this.createdModels;
  }

  get node(): MeshDbNode {
    return this.ctx.node;
  }

  get elementMeshAddress(): MeshAddress {
    return this.node.meshAddress.withOffset(this.index);
  }

  get asKvoJson(): ElementJson {
    const { index, location, name } = this;
    const models = this.createdModels?.map((model) => model.asJson) ?? this.record.models;
    return { index, location, models, name };
  }

  hasModel({ asNumber }: ModelId): boolean {
    return this.modelNumbers.includes(asNumber);
  }

  getModel({ asNumber }: ModelId): MeshDbModel | undefined {
    return this.models[this.modelNumbers.indexOf(asNumber)];
  }
}
