/*
 * Controllers for models that hold just one of the two output states: each stores its own and
 * derives the other. Updates of the derived state are converted and passed to the stored one, so
 * the two can't disagree.
 */
import { action, makeObservable, observable } from 'mobx';
import type { MeshDbModel } from '../nodes/MeshDbModel';
import { OutputUIController } from './OutputUIController';

const LOWEST_LEVEL = -0x8000;
const HIGHEST_LEVEL = 0x7fff;

export class GenericOnOffServerUIController extends OutputUIController {
  onOffState = false;

  constructor(context: { model: MeshDbModel }) {
    super(context);
    makeObservable(this, { onOffState: observable, updateOnOffState: action });
  }

  get level(): number {
    return this.onOffState ? HIGHEST_LEVEL : LOWEST_LEVEL;
  }

  updateOnOffState(isOn: boolean): void {
    this.onOffState = isOn;
  }

  updateLevelState(level: number): void {
    // Off is the lowest level, not 0: a level of 0 lies mid-range and counts as on.
    this.updateOnOffState(level > LOWEST_LEVEL);
  }
}

export class GenericLevelServerUIController extends OutputUIController {
  level = 0;

  constructor(context: { model: MeshDbModel }) {
    super(context);
    makeObservable(this, { level: observable, updateLevelState: action });
  }

  get onOffState(): boolean {
    return this.level > LOWEST_LEVEL;
  }

  updateOnOffState(isOn: boolean): void {
    // No earlier level is remembered, so switching on means the highest one.
    this.updateLevelState(isOn ? HIGHEST_LEVEL : LOWEST_LEVEL);
  }

  updateLevelState(level: number): void {
    this.level = level;
  }
}
