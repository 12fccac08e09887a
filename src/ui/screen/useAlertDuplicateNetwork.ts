/*
 * Turns the comparison of two networks into one alert. The message is put together from a
 * paragraph for each kind of difference that occurs, with long name lists cut short, and the
 * buttons hand the decision back through the caller's `cancel`, `ok` and `combine`.
 */
import difference from 'lodash/difference';
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { listText } from '@/core/translation/listText';
import { useTranslation } from '@/core/translation/translations';
import type { NetworkComparison } from '@/network/versions/compareNetworks';
import { useAlert } from './useAlert';

export interface Answers {
  cancel?: () => void;
  ok?: () => void;
}

interface DuplicateAnswers extends Answers {
  /** Takes both networks together. */
  combine: () => void;
}

/** More would hide the buttons on small phones. */
const NAMES = 4;
const CLASHES = 2;

/**
 * Six names give the first four followed by " +2"; exactly four give no suffix.
 */
const shortList = (names: readonly string[]): string =>
  `${listText(names.slice(0, NAMES))}${names.length > NAMES ? ` +${names.length - NAMES}` : ''}`;

/** Asks whether a network that is there already is to be replaced, and says what that would cost. */
export function useAlertDuplicateNetwork() {
  const { t } = useTranslation();
  const alert = useAlert();
  return useCallback(
    (
      { missing, ending = [], returning = [], clashes, left = [], losesFavorites }: NetworkComparison,
      { cancel, ok, combine }: DuplicateAnswers,
    ) => {
      const texts = tk.network_import.replace_alert;
      // Names that are also in `ending` get their own paragraph, so they are taken out here. With
      // `missing` A, B and `ending` B, only A is left; if nothing is left, the general description
      // opens the message.
      const added = difference(missing, ending);
      const isMore = added.length > 0;
      // Combining is offered only if something was added, something is returning or favorites
      // would be lost; otherwise the choice is to cancel or replace.
      alert({
        icon: 'ui/error',
        title: t(texts.title),
        message: [
          isMore ? t(texts.missing, { names: shortList(added) }) : t(texts.description),
          ...(ending.length > 0 ? [t(texts.ending, { names: shortList(ending) })] : []),
          ...(returning.length > 0 ? [t(texts.returning, { names: shortList(returning) })] : []),
          ...(left.length > 0 ? [t(texts.left, { names: shortList(left) })] : []),
          ...clashes.slice(0, CLASHES).map(([here, there]) => t(texts.clash, { here, there })),
        ].join('\n\n'),
        buttons: [
          { text: t(tk.common.cancel), style: 'cancel', onPress: cancel },
          { text: t(texts.replace), style: 'destructive', onPress: ok },
          ...(isMore || returning.length > 0 || losesFavorites
            ? [{ text: t(texts.combine), onPress: combine }]
            : []),
        ],
      });
    },
    [t, alert],
  );
}
