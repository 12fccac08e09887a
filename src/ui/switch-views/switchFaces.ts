import type { DeviceKind, SwitchKind } from '@/catalogue/DeviceKind';
import { kindOf } from '@/catalogue/deviceTypes';
import type { KvoJungSwitchSettings } from '@/mesh/formats/jungSettings';
import type { DrawingSource } from '../pictures/DrawingSource';
import { devicePictures } from '../pictures/devicePictures';
import { ILLUSTRATION_SIZE } from '../pictures/ILLUSTRATION_SIZE';

type JungLayout = KvoJungSwitchSettings['layout'];

/** A switch as it hangs on the wall: its picture, and where its buttons are on it. */
export interface PicturedSwitch {
  type: string;
  /** Of a Jung switch. */
  layout?: JungLayout;
}

export interface SwitchFace {
  picture: DrawingSource;
  /** How far the buttons stay away from each edge of the picture. */
  inset: { left: number; right: number; top: number; bottom: number };
  /** How many buttons are below one another in each column, from the left. */
  columns: readonly number[];
  /** Of the corners that a button shares with the whole face. */
  radius: number;
  /** Keeps the numbers out of the upper part of their buttons. */
  headroom?: number;
  /** The buttons are parted by curves. */
  isCurved?: boolean;
}

const square = (inset: number): SwitchFace['inset'] => ({
  left: inset,
  right: inset,
  top: inset,
  bottom: inset,
});

const wallSwitch = { picture: devicePictures.wallSwitch, inset: square(11), columns: [2, 2], radius: 19 };
const insert = { inset: square(14), radius: 4 };

const faces: Readonly<Record<SwitchKind, SwitchFace>> = {
  wallSwitch,
  wallSwitchUS: {
    picture: devicePictures.wallSwitchUS,
    inset: { left: 74, right: 74, top: 8, bottom: 8 },
    columns: [4],
    radius: 4,
    headroom: 10,
    isCurved: true,
  },
  modernWallSwitch: wallSwitch,
  multiSensor: { picture: devicePictures.jungSwitch4, ...insert, columns: [2, 2] },
  wallController: { picture: devicePictures.jungSwitch2, ...insert, columns: [2] },
  pushButton: { picture: devicePictures.jungSwitch1, ...insert, columns: [1] },
  enoceanSwitch: { picture: devicePictures.enoceanSwitch2, inset: square(36), columns: [2], radius: 8 },
  enoceanDoubleSwitch: {
    picture: devicePictures.enoceanSwitch4,
    inset: square(36),
    columns: [2, 2],
    radius: 8,
  },
  jungSwitch: { picture: devicePictures.jungMeshSwitch2, ...insert, columns: [2] },
  jungDoubleSwitch: {
    picture: devicePictures.jungMeshSwitch4,
    inset: { left: 14, right: 14, top: 12, bottom: 16 },
    columns: [2, 2],
    radius: 4,
  },
};

/** A rocker is a single button as high as the switch. */
const jungFaces: Readonly<Record<JungLayout, Pick<SwitchFace, 'columns' | 'headroom'>>> = {
  // The light of the switch is where the number would be.
  singleGangRocker: { columns: [1], headroom: 40 },
  singleGangButtons: { columns: [2] },
  doubleGangRockerRocker: { columns: [1, 1] },
  doubleGangRockerButtons: { columns: [1, 2] },
  doubleGangButtonsRocker: { columns: [2, 1] },
  doubleGangButtonsButtons: { columns: [2, 2] },
};

export function switchFace({ type, layout }: PicturedSwitch): SwitchFace {
  const known: { readonly [kind in DeviceKind]?: SwitchFace } = faces;
  return { ...(known[kindOf(type)] ?? wallSwitch), ...(layout && jungFaces[layout]) };
}

export interface ButtonPlace {
  left: number;
  top: number;
  width: number;
  height: number;
  isFirstColumn: boolean;
  isLastColumn: boolean;
  isFirstRow: boolean;
  isLastRow: boolean;
}

/** The places of the buttons on the picture, in the order of their numbers: down each column, from the left. */
export function buttonPlaces({ inset, columns }: SwitchFace): ButtonPlace[] {
  const width = (ILLUSTRATION_SIZE - inset.left - inset.right) / columns.length;
  const faceHeight = ILLUSTRATION_SIZE - inset.top - inset.bottom;
  return columns.flatMap((rows, column) =>
    Array.from({ length: rows }, (_, row) => ({
      left: inset.left + column * width,
      top: inset.top + (row * faceHeight) / rows,
      width,
      height: faceHeight / rows,
      isFirstColumn: column === 0,
      isLastColumn: column === columns.length - 1,
      isFirstRow: row === 0,
      isLastRow: row === rows - 1,
    })),
  );
}
