import { reaction } from 'mobx';
import type { Stores } from '@/app/stores';

const TIME_TO_READ = 1000;

/** Somebody says of every device that seems to be back whether it is theirs. Answers how often they have been asked. */
export function answerQuestions({ networkStore, otaStore }: Stores, isOwn = true): () => number {
  let questions = 0;
  reaction(
    () => networkStore.networkActive?.deviceStore.returning.question,
    (device) => {
      if (!device) return;
      questions += 1;
      setTimeout(() => otaStore.onPressAnswer(isOwn), TIME_TO_READ);
    },
    { fireImmediately: true },
  );
  return () => questions;
}
