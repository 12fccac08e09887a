/*
 * Puts messages below the content they belong to. The container chooses a store and offers it
 * through the context, both to its children and to the list that draws one bar per message. Views
 * inside that call useSnackbar add to that same store, unless another provider stands between.
 * Closing and expiry happen in the store, and the observing list then draws itself again.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentProps, createContext, type ReactNode, useContext, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  type ColorRoleKey,
  CompatIcon,
  getContentColor,
  IconButton,
  type IconKind,
  SnackBar,
  useTheme,
  VStack,
} from '@/design-system';
import { useLogger } from '../screen/useLogger';
import { type SnackbarItem, SnackbarStore, type SnackbarType } from './SnackbarStore';

/**
 * The default store is shared by all callers that no provider surrounds.
 */
export const SnackbarStoreContext = createContext(new SnackbarStore());

/** Where the surrounding page shows its messages. */
export const useSnackbar = (): SnackbarStore => useContext(SnackbarStoreContext);

interface SnackbarViewContainerProps extends ComponentProps<typeof VStack> {
  /** Shows the messages of the surrounding store, in place of those of the views inside. */
  useParentContext?: boolean;
  children?: ReactNode;
}

/** Content with its messages below. */
export function SnackbarViewContainer({
  useParentContext = false,
  children,
  ...listProps
}: SnackbarViewContainerProps) {
  const surrounding = useSnackbar();
  // Made once per mount, even if the surrounding store is used, as hooks can't be conditional.
  // Inside a page from withSnackbar, useParentContext is needed to show what the page adds to its
  // snackbar prop; otherwise the list reads this store.
  const [own] = useState(() => new SnackbarStore());
  return (
    <SnackbarStoreContext value={useParentContext ? surrounding : own}>
      <VStack flex>
        {children}
        <SnackbarViewController {...listProps} />
      </VStack>
    </SnackbarStoreContext>
  );
}

export const SnackbarViewController = observer(function SnackbarViewController(
  listProps: ComponentProps<typeof VStack>,
) {
  const { spacing } = useTheme();
  // Reading the computed list inside the observer is what makes added and removed messages show.
  const { items } = useSnackbar();
  useLogger('SnackbarViewController').debug('items:', items.length);
  return (
    <VStack spacing={spacing(1)} {...listProps}>
      {items.map((item) => (
        <SnackbarItemView key={item.id} item={item} />
      ))}
    </VStack>
  );
});

const looks: Readonly<Record<SnackbarType, readonly [ColorRoleKey, IconKind]>> = {
  error: ['md.sys.color.error-container', 'ui/error'],
  info: ['md.sys.color.inverse-surface', 'ui/information'],
  success: ['md.sys.color.tertiary-container', 'ui/done'],
};

/**
 * The item's dismiss can be taken out and passed on because it is an arrow function, which keeps
 * its `this`.
 */
function SnackbarItemView({ item: { label, type, sticky, dismiss } }: { item: SnackbarItem }) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  const [backgroundColor, icon] = looks[type];
  // Icon and close button take the content colour that goes with the background, or on-surface if
  // there is none.
  const color = tokens[getContentColor(backgroundColor) ?? 'md.sys.color.on-surface'];
  return (
    <SnackBar
      label={label}
      backgroundColor={backgroundColor}
      detailLeft={<CompatIcon kind={icon} size={24} color={color} />}
      detailRight={
        sticky && (
          <IconButton
            icon="ui/clear"
            aria-label={t(tk.alert.dismiss)}
            size={24}
            iconColor={color}
            onPress={dismiss}
          />
        )
      }
    />
  );
}
