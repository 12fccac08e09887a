/*
 * Holds the choices made for a network until they are saved, and turns them into the real thing on
 * demand. The name lives in a draft beside the network, and rooms are plain controllers until a
 * save makes groups of the selected ones. There are two ways to save: onPressSaveName renames a
 * network that exists, while onPressSave runs create, which lists, stores and opens a new one.
 * Both carry steps that take their changes back when storing fails.
 */
import { action, actionBound, computed, makeObservable, observableRef, observableShallow } from 'mobx';
import { Draft } from '@/core/stdlib/Draft';
import { storeOrUndo } from '@/core/stdlib/storeOrUndo';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { Network } from './Network';
import { COMMON_ROOM_ICONS, DEFAULT_ROOM_ICON, ROOM_ICONS } from './roomIcons';
import { SelectableRoomUIController } from './SelectableRoomUIController';

interface RoomSection {
  title: TranslatedText;
  data: SelectableRoomUIController[];
}

/** What pages choose of a network before it is saved: its name, and the rooms that a new one starts with. */
export class NetworkDraft {
  private readonly draft: Draft<{ name: string }>;
  uiRooms: SelectableRoomUIController[];
  newUIRoom: SelectableRoomUIController | null = null;
  /**
   * The attempt that is under way, or undefined when none is; see onPressSave.
   */
  private creation?: Promise<boolean>;

  constructor(private readonly network: Network) {
    this.draft = new Draft(() => ({ name: network.name }));
    this.uiRooms = this.defaultRooms();
    // The list of rooms is tracked shallowly: adding a room is noticed, while a change inside a
    // room, such as selected, depends on the controller's own fields being observable. Of the
    // methods, resetUIName alone is bound here and can be passed on without its object.
    makeObservable(this, {
      uiRooms: observableShallow,
      newUIRoom: observableRef,
      uiHasUniqueName: computed,
      roomSelectionSectionData: computed,
      uiIsRoomSelected: computed,
      uiHasNewGroupUniqueName: computed,
      resetUIName: actionBound,
      setNewUIRoom: action,
      addUIRoom: action,
    });
  }

  get uiName(): string {
    return this.draft.values.name;
  }

  onChangeNetworkName(name: string): void {
    this.draft.choose({ name });
  }

  resetUIName(): void {
    this.draft.forget();
  }

  /**
   * The network itself is left out by id, so keeping the present name counts as unique. Only the
   * typed name is trimmed, and case matters: "Home " clashes with a listed "Home", but "home" does
   * not.
   */
  get uiHasUniqueName(): boolean {
    const name = this.uiName.trim();
    const { id, ctx } = this.network;
    return ctx.networkStore.list.networks.every((other) => other.id === id || other.name !== name);
  }

  onPressSaveName(): Promise<void> {
    const { network } = this;
    // Read before setName overwrites it, because the undo step below needs the former name.
    const { name } = network;
    network.setName(this.uiName.trim());
    return storeOrUndo(
      () => network.store(),
      () => {
        network.setName(name);
        network.ctx.networkStore.list.updateNetworkOverview({ id: network.id, name });
      },
    );
  }

  /** Ends the creation of the network: it is listed, stored and active then. Answers whether it could be stored. */
  onPressSave(): Promise<boolean> {
    // A second press during a running attempt gets the same promise, so the rooms aren't created
    // twice. Clearing the field at the end, on success or failure, lets the next press start
    // afresh.
    this.creation ??= this.create().finally(() => {
      this.creation = undefined;
    });
    return this.creation;
  }

  /**
   * Rooms added by the user come first, then the common defaults, then the remaining defaults.
   * Sections without rooms are dropped, so no title stands alone.
   */
  get roomSelectionSectionData(): RoomSection[] {
    const { translations } = this.network;
    const { rooms } = tk.network_manager;
    const sections: RoomSection[] = [
      { title: translations(rooms.custom.title), data: this.uiRooms.filter((room) => !room.default) },
      { title: translations(rooms.common), data: this.uiRooms.filter((room) => room.common) },
      {
        title: translations(rooms.others),
        data: this.uiRooms.filter((room) => room.default && !room.common),
      },
    ];
    return sections.filter(({ data }) => data.length > 0);
  }

  get uiIsRoomSelected(): boolean {
    return this.uiRooms.some(({ selected }) => selected);
  }

  setNewUIRoom(): void {
    this.newUIRoom = new SelectableRoomUIController({ name: '', icon: DEFAULT_ROOM_ICON, selected: true });
  }

  /**
   * With no new room the name is undefined, which equals no room's name, so the answer is true.
   */
  get uiHasNewGroupUniqueName(): boolean {
    const name = this.newUIRoom?.name.trim();
    return this.uiRooms.every((room) => room.name !== name);
  }

  addUIRoom(): void {
    if (!this.newUIRoom) return;
    // Trimmed before it joins the list, since the uniqueness check compares with the listed names
    // as they stand.
    this.newUIRoom.onChangeName(this.newUIRoom.name.trim());
    this.uiRooms.push(this.newUIRoom);
  }

  private async create(): Promise<boolean> {
    const { network } = this;
    // A name of nothing but spaces counts as missing and gives way to the translated default.
    if (!this.uiName.trim()) this.onChangeNetworkName(network.translations(tk.data.default.network_name));
    network.setName(this.uiName.trim());
    // The created rooms are kept at hand so that a failed save can discard just these.
    const rooms = network.groupStore.createSelectedRooms(this.uiRooms.filter(({ selected }) => selected));
    const { networkStore } = network.ctx;
    networkStore.list.upsertNetwork(network);
    if (!(await network.save())) {
      // Another attempt begins where this one did.
      network.groupStore.discardRooms(rooms);
      networkStore.list.dropNetwork(network.id);
      await networkStore.list.save();
      return false;
    }
    // Opened only after it is stored. From here on it is an ordinary listed network, so it no
    // longer has to be held as the new one.
    await networkStore.openNetwork(network);
    networkStore.setNewNetwork(null);
    this.resetUIName();
    return true;
  }

  private defaultRooms(): SelectableRoomUIController[] {
    const { translationService } = this.network.ctx;
    const fallback = translationService.roomDefaultNameLabel;
    // The default icon is left out because setNewUIRoom gives it to rooms that the user adds.
    return ROOM_ICONS.filter((icon) => icon !== DEFAULT_ROOM_ICON).map(
      (icon) =>
        new SelectableRoomUIController({
          name: translationService.getNameForIcon(icon, fallback),
          icon,
          common: (COMMON_ROOM_ICONS as readonly string[]).includes(icon),
          isDefault: true,
        }),
    );
  }
}
