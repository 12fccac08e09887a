import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import type { UpdateProblem } from '@/pipelines/updates/UpdateProblem';

const { low_battery, not_reachable, indirect, not_possible } = tk.device_settings.upgrade;
const { failure, failure_hint } = tk.device_update;

/** Why an update has stopped, and what can be done about it. */
export const problemTexts: Readonly<Record<UpdateProblem, Record<'title' | 'hint', TextKey>>> = {
  notFound: { title: not_reachable.title, hint: not_reachable.hint },
  indirect: { title: indirect.title, hint: indirect.hint },
  noBattery: { title: low_battery.title, hint: low_battery.hint },
  notPossible: { title: not_possible.title, hint: not_possible.hint },
  lacksSetup: { title: tk.provisioning.configuration_error.title, hint: tk.device.remote.error_description },
  other: { title: failure, hint: failure_hint },
};
