import {
  isLeggeraType,
  isLightCtlType,
  isLightHslType,
  isLightingPadLightType,
  isLightingPadType,
  isLightLightnessType,
  isLSeriesType,
  isQClassicType,
  isQCubicType,
  isQFourType,
  isR1Type,
  isSengledBulbType,
  isSteinelLightType,
  isZenType,
} from '@/catalogue/typePredicates';
import { LightCtl } from '../../model/LightCtl';
import type { DeviceClass } from '../DeviceClass';
import { Leggera } from './Leggera';
import { LightHsl } from './LightHsl';
import { LightLightness } from './LightLightness';
import { LightingPadLight, LSeries, QClassic, QCubic, QFour, R1, Zen } from './rozizeLights';
import { SengledBulb } from './SengledBulb';
import { SteinelLight } from './SteinelLight';

/** The first that fits is taken: the lights of single types come before the kinds that they belong to. */
export const lightClasses: readonly DeviceClass[] = [
  [isSteinelLightType, SteinelLight],
  [isSengledBulbType, SengledBulb],
  [isQClassicType, QClassic],
  [isQCubicType, QCubic],
  [isQFourType, QFour],
  [isZenType, Zen],
  [isR1Type, R1],
  [isLSeriesType, LSeries],
  [isLightingPadType, LightCtl],
  [isLightingPadLightType, LightingPadLight],
  [isLeggeraType, Leggera],
  [isLightCtlType, LightCtl],
  [isLightHslType, LightHsl],
  [isLightLightnessType, LightLightness],
];
