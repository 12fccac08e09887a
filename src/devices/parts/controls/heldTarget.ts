import isEqual from 'lodash/isEqual';
import uniqWith from 'lodash/uniqWith';
import type { KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';

type Told = Pick<KvoDeviceModuleJson, 'target' | 'current' | 'unconfirmed'>;

/** Everything that the device may act on. */
export const possibleTargets = ({ current, unconfirmed }: Omit<Told, 'target'>): ModuleTarget[] =>
  uniqWith([current, unconfirmed ?? null], isEqual).filter((target) => target !== null);

/** What the module does as far as anybody knows, whatever is wished for it. */
export const heldTarget = ({ current, unconfirmed }: Omit<Told, 'target'>): ModuleTarget | null =>
  current ?? unconfirmed ?? null;

/** What the device gets back when it has forgotten everything: what was sent without an answer it may have done, too. */
export const lastToldTarget = (module: Told): ModuleTarget | null =>
  isEqual(module.unconfirmed, module.target) ? module.target : heldTarget(module);
