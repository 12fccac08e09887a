/*
 * Text buttons for the app bar, all drawn by one private component that sets size and colour. The
 * exported ones observe the translation and supply a translated title, two of them also a default
 * test id, and pass on whatever else they receive.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarButton, AppBarButtonContainer, textColors, useTheme } from '@/design-system';
import { testIds } from '../testIds';

type ButtonProps = Omit<ComponentProps<typeof AppBarButton>, 'children'>;
type TitledButtonProps = ButtonProps & { title?: string };

function HeaderTextButton({ title, disabled = false, ...button }: TitledButtonProps) {
  const theme = useTheme();
  // The colour is worked out here because `textStyle` sets it explicitly; a `textStyle` from the
  // caller replaces size and colour together.
  const color = disabled ? theme.tokens['md.sys.color.on-surface-variant'] : textColors(theme).accent;
  return (
    <AppBarButtonContainer>
      <AppBarButton disabled={disabled} textStyle={{ fontSize: 17, color }} {...button}>
        {title}
      </AppBarButton>
    </AppBarButtonContainer>
  );
}

export const CancelHeaderButton = observer(function CancelHeaderButton(props: TitledButtonProps) {
  const { t } = useTranslation();
  return <HeaderTextButton title={t(tk.common.cancel)} {...props} />;
});

/** Confirms a page at the right of an iPhone's app bar. */
export const DoneHeaderButton = observer(function DoneHeaderButton(props: TitledButtonProps) {
  const { t } = useTranslation();
  return <HeaderTextButton title={t(tk.common.done)} testID={testIds.header.next} {...props} />;
});

export const NextHeaderButton = observer(function NextHeaderButton(props: ButtonProps) {
  const { t } = useTranslation();
  // The title follows the spread, so it can't be overridden, unlike that of the cancel and done
  // buttons.
  return <HeaderTextButton testID={testIds.header.next} {...props} title={t(tk.common.next)} />;
});
