/*
 * Stores the values of an output under scene numbers and sets the output to them again on request.
 * Messages, the property and direct calls all work on the same remembered list. The number of the
 * latest scene is kept beside it, but is reported only while the output still has that scene's
 * values.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { SceneStatusCode as Status } from '@/bluetooth-mesh/values/statusCodes';
import type { Appliance } from '../Appliance';
import type { Answers, Behaviour, Properties } from '../Behaviour';
import { toNumber } from '../littleEndian';
import type { Output } from '../outputs/Output';
import type { Change } from '../outputs/Quantity';
import { changeOf } from './timing';

const REGISTERS = 16;

interface StoredScene {
  number: number;
  values: readonly number[];
}

/** Keeps up to 16 states of a light or relay by number, and brings them back. */
export class SceneServer implements Behaviour {
  readonly models = [ModelId.mesh.SCENE_SERVER, ModelId.mesh.SCENE_SETUP_SERVER];
  private readonly memory: { scenes: StoredScene[]; latest: number };

  constructor(
    device: Appliance,
    private readonly target: Output,
  ) {
    this.memory = device.remember('scenes', { scenes: [], latest: 0 });
  }

  readonly answers: Answers = {
    SceneGet: () => Messages.SceneStatus(Status.Success, this.current),
    SceneRecall: ({ sceneNumber, ...timing }, { refusal }) => {
      // A refused message never reaches the output, because the check comes before the call. It
      // gets the same NotFound as an unknown scene.
      const isKnown = refusal === undefined && this.recall(sceneNumber, changeOf(timing));
      return Messages.SceneStatus(isKnown ? Status.Success : Status.NotFound, this.current);
    },
    SceneRegisterGet: () => this.register(Status.Success),
    SceneStore: ({ sceneNumber }, { refusal }) =>
      this.register(refusal === undefined ? this.store(sceneNumber) : Status.RegisterFull),
    SceneDelete: ({ sceneNumber }, { refusal }) => {
      // The standard has no better word for it: "not found" would mean that the scene is gone.
      if (refusal !== undefined) return this.register(Status.RegisterFull);
      this.memory.scenes = this.memory.scenes.filter(({ number }) => number !== sceneNumber);
      return this.register(Status.Success);
    },
  };

  readonly properties: Properties = {
    [KvoPropertyId.SceneRegisterAllStates]: {
      write: (bytes) => {
        // The bytes replace the whole list or, if they don't fit, nothing at all. How many values
        // a scene has depends on the output.
        const scenes = readScenes(bytes, this.target.values.length);
        if (scenes) this.memory.scenes = scenes;
        return scenes !== undefined;
      },
    },
  };

  get stored(): readonly StoredScene[] {
    return this.memory.scenes;
  }

  /** False when the device has no such scene. */
  recall(scene: number, change?: Change): boolean {
    const found = this.memory.scenes.find(({ number }) => number === scene);
    if (!found) return false;
    this.memory.latest = scene;
    this.target.recall(found.values, change);
    return true;
  }

  /** The scene that was recalled last, as long as nothing else has changed the state. */
  private get current(): number {
    // The latest number isn't cleared when the output changes. It is compared on each request, so
    // the scene counts as current again once all values are back. 0 means none.
    const { scenes, latest } = this.memory;
    const values = scenes.find(({ number }) => number === latest)?.values;
    return values?.every((value, index) => value === this.target.values[index]) ? latest : 0;
  }

  private store(scene: number): Status {
    // The scene itself is left out of the count, so one of 16 can be overwritten while a
    // seventeenth is refused. An overwritten scene moves to the end of the list.
    const others = this.memory.scenes.filter(({ number }) => number !== scene);
    if (others.length >= REGISTERS) return Status.RegisterFull;
    this.memory.scenes = [...others, { number: scene, values: this.target.values }];
    this.memory.latest = scene;
    return Status.Success;
  }

  private register(status: Status) {
    const numbers = this.memory.scenes.map(({ number }) => number);
    return Messages.SceneRegisterStatus(status, this.current, numbers);
  }
}

/** A count, then a number and `width` values for each scene. Lights have one byte more, which is 0. */
function readScenes([count = 0, ...bytes]: readonly number[], width: number): StoredScene[] | undefined {
  // For one value per scene, 8 bytes with a count of 2 make 4 bytes each: a number and a value.
  // With 10 bytes there are 5 each, and the shift drops the odd one.
  const length = count > 0 ? bytes.length / count : 0;
  const isFitting = count <= REGISTERS && (count === 0 ? bytes.length === 0 : length >> 1 === width + 1);
  // The shift also drops fractions: 9 bytes for 2 scenes are 4.5 each and would pass the check
  // above, so uneven lengths are caught here.
  if (!isFitting || !Number.isInteger(length)) return undefined;
  return Array.from({ length: count }, (_, index) => {
    const entry = bytes.slice(index * length, (index + 1) * length);
    const numbers = Array.from({ length: width + 1 }, (_, i) => toNumber(entry, 2 * i));
    return { number: numbers[0]!, values: numbers.slice(1) };
  });
}
