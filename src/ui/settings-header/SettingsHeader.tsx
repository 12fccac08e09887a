/*
 * Puts together the network's title, the choice of mode and the row of actions. One flag,
 * `isLocked`, works in two places: it swaps the mode button for a plain notice and makes the
 * actions shrink to the lock button. No state is kept here, so each press goes to the caller, who
 * has to pass changed props back.
 */
import { type IconKind, VStack } from '@/design-system';
import type { AppSettings } from '@/mesh/formats/appSettings';
import { NetworkActions } from './NetworkActions';
import { NetworkHeaderTitle } from './NetworkHeaderTitle';
import { SettingsModeButton, SettingsModeLockedView } from './SettingsMode';

interface SettingsHeaderProps {
  /** Of the network. */
  name: string;
  icon?: IconKind;
  appMode: AppSettings['appMode'];
  isLocked?: boolean;
  isConnected?: boolean;
  isSwitchModeEnabled?: boolean;
  onPressMode: () => void;
  /**
   * Handed on only in 'user' mode; in 'project' mode the row has no lock button.
   */
  onPressLock?: () => void;
  onPressShare?: () => void;
  onPressDisconnect?: () => void;
}

/** The head of the settings: which network this is, and what is done with it. */
export const SettingsHeader = ({
  name,
  icon,
  appMode,
  isLocked = false,
  isConnected = false,
  isSwitchModeEnabled = true,
  onPressMode,
  onPressLock,
  onPressShare,
  onPressDisconnect,
}: SettingsHeaderProps) => (
  <VStack spacing={16}>
    <NetworkHeaderTitle name={name} icon={icon} isConnected={isConnected} />
    {isLocked ? (
      <SettingsModeLockedView />
    ) : (
      <SettingsModeButton appMode={appMode} disabled={!isSwitchModeEnabled} onPressMode={onPressMode} />
    )}
    <NetworkActions
      isLocked={isLocked}
      onPressLock={appMode === 'user' ? onPressLock : undefined}
      onPressShare={onPressShare}
      onPressDisconnect={onPressDisconnect}
    />
  </VStack>
);
