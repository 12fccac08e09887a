import { expect, test } from 'vitest';
import type { OtaCompleteReason, OtaTaskState } from '@/pipelines/updates/OtaTask';
import { singleUpdateSteps } from './singleUpdateSteps';

const LOOKS = { active: '!', working: '...', dimmed: '' };

test.each<[OtaTaskState, OtaCompleteReason, hasBootloader: boolean, steps: string[]]>([
  ['idle', 'idle', true, ['1 prepare', '2 found']],
  ['prepareDevice', 'idle', true, ['1 prepare...', '2 found']],
  ['searching', 'idle', true, ['1 prepare', '2 search...']],
  ['updateBootloader', 'idle', true, ['1 prepare', '3 bootloader!']],
  ['updateFirmware', 'idle', true, ['1 prepare', '3 bootloader', '4 firmware!']],
  ['updateFirmware', 'idle', false, ['1 prepare', '3 firmware!']],
  ['restoreDevice', 'idle', false, ['1 prepare', '3 firmware', '4 restore...']],
  ['migrateDevice', 'idle', false, ['1 prepare', '3 firmware', '4 migrate...']],
  ['success', 'idle', true, ['1 prepare', '3 bootloader', '4 firmware', '5 successful!']],
  ['success', 'alreadyUpdated', true, ['1 prepare', '2 fast!']],
  ['error', 'notFound', true, ['1 prepare', '2 not_reachable!']],
  ['error', 'noBattery', true, ['1 prepare', '2 low_battery!']],
  ['error', 'lacksSetup', true, ['1 prepare', '2 configuration_error!']],
  ['error', 'other', false, ['1 prepare', '2 failure!']],
])(
  'in "%s" (%s, bootloader: %s) the steps are %j',
  (state, completeReason, needsBootloaderUpgrade, steps) => {
    const names = singleUpdateSteps({ state, completeReason, needsBootloaderUpgrade }).map(
      ({ icon, title, look }) => {
        const [, name] = /(bootloader|execute|\w+)(?:\.(?:title|config|successful))?$/.exec(title)!;
        return `${icon.slice(3, 4)} ${name === 'execute' ? 'firmware' : name}${LOOKS[look]}`;
      },
    );
    expect(names).toEqual(steps);
  },
);
