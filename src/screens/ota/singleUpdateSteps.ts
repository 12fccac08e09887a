import type { IconKind } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import type { OtaTask, OtaTaskState } from '@/pipelines/updates/OtaTask';
import { problemTexts } from './problemTexts';

export interface UpdateStep {
  icon: IconKind;
  title: TextKey;
  hint: TextKey;
  look: 'active' | 'working' | 'dimmed';
}

type Texts = Pick<UpdateStep, 'title' | 'hint'>;

const { prepare, found, execute, restore, migrate, fast, ...update } = tk.device_update;

const PREPARING: readonly OtaTaskState[] = [
  'connecting',
  'requestAttention',
  'prepareDevice',
  'enterBootloader',
];
const NUMBERS: readonly IconKind[] = ['ui/1Square', 'ui/2Square', 'ui/3Square', 'ui/4Square', 'ui/5Square'];

const failures: { readonly [reason in OtaTask['completeReason']]?: Texts } = problemTexts;
const bootloader: Texts = { title: execute.bootloader, hint: execute.bootloader_hint };
const firmware: Texts = { title: execute.title, hint: execute.hint };
const restoring: Texts = { title: restore.config, hint: restore.config_hint };
const migrating: Texts = { title: migrate.config, hint: migrate.config_hint };
const successful: Texts = { title: update.successful, hint: update.successful_hint };

/** What the update of a device has behind it, and what it is at. */
export function singleUpdateSteps({
  state,
  completeReason,
  needsBootloaderUpgrade,
}: Pick<OtaTask, 'state' | 'completeReason' | 'needsBootloaderUpgrade'>): UpdateStep[] {
  const steps: UpdateStep[] = [];
  const add = (texts: Texts, look: UpdateStep['look'], number = steps.length) =>
    steps.push({ icon: NUMBERS[number]!, title: texts.title, hint: texts.hint, look });

  const isPreparing = PREPARING.includes(state);
  add(prepare, isPreparing ? 'working' : 'dimmed');
  if (isPreparing || state === 'idle') add(found, 'dimmed');
  else if (state === 'searching') add({ title: update.search, hint: update.search_hint }, 'working');
  else if (state === 'error') add(failures[completeReason] ?? problemTexts.other, 'active');
  else if (completeReason === 'alreadyUpdated')
    add({ title: fast.successful, hint: fast.successful_hint }, 'active');
  else {
    // The second step, finding the device, isn't worth a line any more.
    let number = 2;
    if (needsBootloaderUpgrade) add(bootloader, state === 'updateBootloader' ? 'active' : 'dimmed', number++);
    if (state === 'updateBootloader') return steps;
    add(firmware, state === 'updateFirmware' || state === 'searchingBattery' ? 'active' : 'dimmed', number++);
    if (state === 'restoreDevice') add(restoring, 'working', number);
    if (state === 'migrateDevice') add(migrating, 'working', number);
    if (state === 'success') add(successful, 'active', number);
  }
  return steps;
}
