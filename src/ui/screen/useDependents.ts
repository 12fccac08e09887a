/*
 * Extends the text of a deletion question with the names of whatever the active network ties to
 * the target. The dependents come in two lists, and each list with entries becomes one translated
 * line under the question. A target without dependents gives back only the text of the question.
 */
import { tk } from '@/core/translation';
import { listText } from '@/core/translation/listText';
import { dynamicText, type TranslatedText } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import type { Group } from '@/network/groups/Group';
import { dependentsOf } from '@/network/networks/dependentsOf';
import type { Scene } from '@/network/scenes/Scene';
import { useActiveNetwork } from '../stores/storeHooks';

/** Adds to a question what else goes, or stops working, when the group, room or scene is deleted. */
export function useDependents(question: TranslatedText, target: Group | Scene): TranslatedText {
  const { t } = useTranslation();
  const network = useActiveNetwork();
  // Stands after both hooks, so that they run in the same order on every render.
  if (!network) return question;
  const { schedules, controls } = dependentsOf(network, target);
  const { deleted_with_it, to_connect_again } = tk.group_management.delete;
  const listed = [
    [deleted_with_it, schedules],
    [to_connect_again, controls],
  ] as const;
  const lines = listed
    .filter(([, items]) => items.length > 0)
    .map(([text, items]) => t(text, { names: listText(items.map(({ name }) => name)) }));
  return dynamicText([question, ...lines].join('\n\n'));
}
