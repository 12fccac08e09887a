/*
 * Turns the handlers it is given into a centred, wrapping row of buttons for one network. A fixed
 * list describes the possible actions in the order they appear; those without a handler drop out,
 * and a lock takes away all of them. The lock button is drawn apart from that list and comes
 * first, so it survives the lock that it can undo. The flags for connection and archive don't hide
 * a button: they disable it or change its label.
 */
import { View } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, createViewStyle, HStack, type IconKind, useDrawnColors } from '@/design-system';
import { testIds } from '../testIds';
import { ActionSelectionButton } from './ActionSelectionButton';

interface NetworkActionsProps {
  /** Leaves nothing but the lock itself. */
  isLocked?: boolean;
  isConnected?: boolean;
  isArchived?: boolean;
  /**
   * Without it no lock button is drawn, and together with `isLocked` that leaves the row empty.
   */
  onPressLock?: () => void;
  onPressForget?: () => void;
  onPressArchive?: () => void;
  onPressShare?: () => void;
  onPressDisconnect?: () => void;
  onPressConnect?: () => void;
}

interface Action {
  icon: IconKind;
  label: string;
  /**
   * Also the React key of the button, so two actions must not share one.
   */
  testID: string;
  onPress?: () => void;
  disabled?: boolean;
  /**
   * With a single possible value, being set is enough to turn the icon to the error colour.
   */
  variant?: 'warning';
}

/** More of them stand two by two: few languages have words that are short enough for one row. */
const IN_A_ROW = 3;
const wrapping = createViewStyle({ flexWrap: 'wrap' });
/**
 * Four offered actions make two rows of two, or three rows once the lock button, which isn't
 * counted, takes up space beside them.
 */
const half = createViewStyle({ width: '50%' });

/** What can be done with a network: those things that have a handler. */
export function NetworkActions({
  isLocked = false,
  isConnected = false,
  isArchived = false,
  onPressLock,
  onPressForget,
  onPressArchive,
  onPressShare,
  onPressDisconnect,
  onPressConnect,
}: NetworkActionsProps) {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  const { network } = testIds;
  // A connected network can't be archived, but an archived one can be taken out again even while
  // connected. Connecting is disabled for as long as the network is archived.
  const actions: readonly Action[] = [
    {
      icon: 'ui/bin',
      label: t(tk.network_settings.forget.button.confirm),
      testID: network.forget,
      onPress: onPressForget,
      variant: 'warning',
    },
    {
      icon: 'ui/archive',
      label: t(isArchived ? tk.network_settings.unarchive.title : tk.network_settings.archive.title),
      testID: network.archive,
      onPress: onPressArchive,
      disabled: isConnected && !isArchived,
    },
    { icon: 'ui/share', label: t(tk.settings.share), testID: network.share, onPress: onPressShare },
    {
      icon: 'ui/logout',
      label: t(tk.settings.disconnect),
      testID: network.disconnect,
      onPress: onPressDisconnect,
    },
    {
      icon: 'ui/login',
      label: t(tk.settings.connect),
      testID: network.connect,
      onPress: onPressConnect,
      disabled: isArchived,
    },
  ];
  // Missing handlers are how a page chooses its actions: with share and disconnect alone, two
  // buttons remain and keep their natural width.
  const offered = actions.filter(({ onPress }) => onPress && !isLocked);
  return (
    <HStack justifyContent="center" style={wrapping}>
      {onPressLock ? (
        <LockToggleButton isLocked={isLocked} onPress={onPressLock} testID={network.lock.toggle} />
      ) : null}
      {offered.map(({ icon, ...action }) => (
        <View key={action.testID} style={offered.length > IN_A_ROW && half}>
          <ActionSelectionButton
            icon={
              <CompatIcon
                kind={icon}
                color={tokens[action.variant ? 'md.sys.color.error' : 'md.sys.color.on-surface']}
              />
            }
            {...action}
          />
        </View>
      ))}
    </HStack>
  );
}

interface LockToggleButtonProps {
  isLocked?: boolean;
  onPress?: () => void;
  testID?: string;
}

/** Locks the settings, and unlocks them. */
export function LockToggleButton({ isLocked = false, ...buttonProps }: LockToggleButtonProps) {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  // Icon and label show what a press will do, not the present state: a locked network gets the
  // open lock and the word for unlocking.
  const look = isLocked
    ? ({ kind: 'devices/lockOpen', color: 'md.sys.color.primary', variant: 'primary' } as const)
    : ({ kind: 'devices/lock', color: 'md.sys.color.on-surface', variant: 'default' } as const);
  return (
    <ActionSelectionButton
      icon={<CompatIcon kind={look.kind} color={tokens[look.color]} />}
      label={t(isLocked ? tk.settings.unlock : tk.settings.lock)}
      variant={look.variant}
      {...buttonProps}
    />
  );
}
