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
  /** Shows how long the name is, and how long it may be. */
  withCount?: boolean;
}

/** The page on which everything gets its name. It confirms no empty name, and none that is taken. */
export const NamingScreen = observer(function NamingScreen({
  input,
  isTaken = false,
  takenText,
  withCount = false,
  confirm,
  ...screenProps
}: NamingScreenProps) {
  const { t } = useTranslation();
  const warning = isTaken ? (takenText ?? t(tk.common.input.warning_unique)) : undefined;
  // The field counts by itself, unless it is given something else to say, be it nothing.
  const isCounting = withCount && !isTaken;
  return (
    <ScreenWithInput
      title={t(tk.common.name)}
      confirm={{ disabled: isTaken || input.name.trim() === '', ...confirm }}
      {...screenProps}
    >
      <NamingInput error={isTaken} {...(!isCounting && { supportingText: warning })} {...input} />
    </ScreenWithInput>
  );
});
