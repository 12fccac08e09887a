/*
 * Keeps one room on offer as observable state that can be toggled, renamed and given another icon.
 * Changes pass through MobX actions and stay in this object.
 */
import { action, makeObservable, observable } from 'mobx';

interface RoomChoice {
  name: string;
  icon: string;
  selected?: boolean;
  common?: boolean;
  isDefault?: boolean;
}

/** A room that a new network can start with. */
export class SelectableRoomUIController {
  name: string;
  icon: string;
  selected: boolean;
  readonly common: boolean;
  /** Offered to everybody; the others are the user's own. */
  readonly default: boolean;

  constructor({ name, icon, selected = false, common = false, isDefault = false }: RoomChoice) {
    this.name = name;
    this.icon = icon;
    this.selected = selected;
    this.common = common;
    this.default = isDefault;
    makeObservable(this, {
      name: observable,
      icon: observable,
      selected: observable,
      setSelected: action,
      onChangeName: action,
      onChangeIcon: action,
    });
  }

  setSelected(selected: boolean): void {
    this.selected = selected;
  }

  /**
   * An arrow function, so it keeps its instance when passed on as a bare callback. The three
   * actions are ordinary methods and have to be called on the object.
   */
  onPressToggle = (): void => this.setSelected(!this.selected);

  onChangeName(name: string): void {
    this.name = name;
  }

  onChangeIcon(icon: string): void {
    this.icon = icon;
  }
}
