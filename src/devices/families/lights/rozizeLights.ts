/*
 * Gives tunable-white lights a class per type, together with predicates on the type string. The
 * classes add no behaviour: most take their values for a new light from LitLightCtl, while
 * LightingPadLight extends LightCtl directly and goes without them.
 */
import {
  isLightingPadLightType,
  isLSeriesType,
  isQClassicType,
  isQCubicType,
  isQFourType,
  isR1Type,
  isZenType,
} from '@/catalogue/typePredicates';
import { LightCtl } from '../../model/LightCtl';
import { LitLightCtl } from './LitLightCtl';

/**
 * The predicates read nothing but the type, so plain records fit as well as devices.
 */
interface Typed {
  type: string;
}

/** Tunable-white lights that differ in their pictures alone. */
export class QSeries extends LitLightCtl {}
export class QClassic extends QSeries {}
export class QCubic extends QSeries {}
export class QFour extends QSeries {}
export class Zen extends LitLightCtl {}
/**
 * Common parent of R1 and LSeries, so an instanceof check on it covers both.
 */
export class EspSeries extends LitLightCtl {}
export class R1 extends EspSeries {}
export class LSeries extends EspSeries {}
/** The downlight or the uplight of a lighting pad. */
export class LightingPadLight extends LightCtl {}

export const isQClassic = ({ type }: Typed): boolean => isQClassicType(type);
export const isQCubic = ({ type }: Typed): boolean => isQCubicType(type);
export const isQFour = ({ type }: Typed): boolean => isQFourType(type);
export const isZen = ({ type }: Typed): boolean => isZenType(type);
export const isR1 = ({ type }: Typed): boolean => isR1Type(type);
export const isLSeries = ({ type }: Typed): boolean => isLSeriesType(type);
export const isLightingPadLight = ({ type }: Typed): boolean => isLightingPadLightType(type);
