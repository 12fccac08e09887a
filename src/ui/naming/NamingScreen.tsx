import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ScreenWithInput, type ScreenWithInputProps } from '../screen/ScreenWithInput';
import { NamingInput, type NamingInputProps } from './NamingInput';

export interface NamingScreenProps extends Omit<ScreenWithInputProps, 'children'> {
  input: NamingInputProps;
  /** Something else has the name already. */
  isTaken?: boolean;
  /** Says so where there is more to say than that the name exists. */
  takenText?: string;
}

/** The page on which everything gets its name. It confirms no empty name, and none that is taken. */
export const NamingScreen = observer(function NamingScreen({
  input,
  isTaken = false,
  takenText,
  confirm,
  ...screenProps
}: NamingScreenProps) {
  const { t } = useTranslation();
  return (
    <ScreenWithInput
      title={t(tk.common.name)}
      confirm={{ disabled: isTaken || input.name.trim() === '', ...confirm }}
      {...screenProps}
    >
      <NamingInput
        {...(isTaken && { error: true, supportingText: takenText ?? t(tk.common.input.warning_unique) })}
        {...input}
      />
    </ScreenWithInput>
  );
});
