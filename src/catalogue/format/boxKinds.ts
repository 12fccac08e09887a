import { oneOf, type TypePredicate } from '../typePredicates';
import { vendorMap } from '../vendorMap';

/** Boxes whose ports are all the user's to configure. */
export const isQuendra = oneOf(
  'com.orvanta.12v.quendra',
  'com.orvanta.12v.quendra.v2',
  'com.orvanta.24v.quendra',
  'com.orvanta.24v.quendra.v2',
  'com.nordic.devkit',
);
export const isOmbrix = oneOf('io.mirelo.ombrix');
export const isEcoZentrio: TypePredicate = (type) => type?.includes('zentrio.eco') ?? false;
export const is2WireQuendra = oneOf(
  'com.orvanta.zentrio.eco.2wire.4c',
  'com.orvanta.zentrio.eco.2wire.4cs',
  'com.orvanta.zentrio.eco.2wire.4csh',
  'com.orvanta.zentrio.esp.tw.1c',
);
export const isMonoQuendra = oneOf(
  'com.orvanta.zentrio.eco.monochrome.4c',
  'com.orvanta.zentrio.eco.monochrome.4cs',
  'com.orvanta.zentrio.esp.monochrome.1c',
);
export const isMWQuendra = oneOf(
  'com.orvanta.zentrio.eco.mw.1c',
  'com.orvanta.zentrio.eco.mw.1cs',
  'com.orvanta.zentrio.esp.mw.1c',
);
export const isRGBQuendra = oneOf(
  'com.orvanta.zentrio.eco.rgb.1c',
  'com.orvanta.zentrio.eco.rgb.1cs',
  'com.orvanta.zentrio.esp.rgb.1c',
);

/** The device acts itself, besides the parts that its fixed configuration lists. */
export const isPreconfiguredWithOwnModels: TypePredicate = (type) =>
  vendorMap.get(type)?.preconfigured === 'withOwnModels';

/** The catalogue has a fixed configuration for the type. */
export const isPreconfiguredDevice: TypePredicate = (type) => {
  const preconfigured = vendorMap.get(type)?.preconfigured;
  return preconfigured === 'completely' || preconfigured === 'withOwnModels';
};

/**
 * The user can add to the fixed configuration, if only an EnOcean switch. `hasConfigElement`: the node has the
 * model that takes box configurations.
 */
export const isPreconfiguredPartiallyDevice = (
  type: string | null | undefined,
  hasConfigElement = true,
): boolean => {
  const entry = vendorMap.get(type);
  if (!hasConfigElement || !entry?.preconfigured) return false;
  return entry.preconfigured === 'partially' || entry.enoceanSlots > 0;
};

export const isConfigurable = (type: string | null | undefined, hasConfigElement = true): boolean =>
  isQuendra(type) || isOmbrix(type) || isPreconfiguredPartiallyDevice(type, hasConfigElement);

export const isConfigurableSensorOnly: TypePredicate = (type) => isPreconfiguredPartiallyDevice(type);
