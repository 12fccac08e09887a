import type { Confirm } from '@/ui/screen/Confirm';

type ConfirmWith<State> = Omit<Confirm, 'onPress' | 'disabled'> & { onPress: (state: State) => void };

/** The main button of a page, which takes a press only while the page's state passes the check. */
export const withStateGuarantee = <State, Checked extends State>(
  state: State,
  check: (state: State) => state is Checked,
  { onPress, ...confirm }: ConfirmWith<Checked>,
): Confirm => ({
  ...confirm,
  disabled: !check(state),
  onPress: () => {
    if (check(state)) onPress(state);
  },
});

/** The main button of a page on which something has to be chosen first. It is told the choice. */
export const withSelection = <Selection>(
  selection: Selection,
  confirm: ConfirmWith<NonNullable<Selection>>,
): Confirm =>
  withStateGuarantee(
    selection,
    (choice): choice is NonNullable<Selection> => choice !== null && choice !== undefined,
    confirm,
  );
