/*
 * Turns a debug action into a button. The action writes its own outcome to the store and then
 * passes a failure on as a rejected promise, which reaches the button through onPressPromise.
 */
import { asTranslatedText } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import { compatButtonStyle, LoadingButton } from '@/ui/buttons/AsyncButton';
import type { DebugAction, DebugSubject } from './DebugAction';

/** Developers read the names of operations as they are, in any language. */
export function useDebugTitle() {
  const { t } = useTranslation();
  // A plain string is shown untranslated; only a title with a key is looked up.
  return (title: DebugAction['title']) =>
    typeof title === 'string' ? asTranslatedText(title) : t(title.key);
}

export function DebugButton({ action, subject }: { action: DebugAction; subject: DebugSubject }) {
  const titleOf = useDebugTitle();
  return (
    <LoadingButton
      title={titleOf(action.title)}
      onPressPromise={() => action.press(subject)}
      style={compatButtonStyle}
    />
  );
}
