/*
 * Lists the kinds of target as rows, and leaves it to the caller's handlers which of them appear
 * and where they lead. The rows for self, none, devices and scenes are drawn only if their handler
 * is given, while group and room are always there. Rows for groups, devices and scenes are
 * disabled as long as the stores have none to offer, and their second line then says so.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { useDeviceStore, useGroupStore, useSceneStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { TargetListItem } from './TargetListItem';

interface TargetSelectionProps {
  /** Further rows, above the others. */
  children?: ReactNode;
  /**
   * Leaving this out removes the row, which is how a caller says that the target makes no sense
   * for what it edits.
   */
  onPressSelf?: () => void;
  onPressNone?: () => void;
  /**
   * Unlike the optional rows, the group's row stays even without a handler, so a caller should
   * pass one.
   */
  onPressGroup?: () => void;
  onPressRoom?: () => void;
  onPressDevices?: () => void;
  onPressScene?: () => void;
}

/** What a switch, a sensor or a schedule can act on. What there is nothing of can't be chosen. */
export const TargetSelectionViewController = observer(function TargetSelectionViewController({
  children,
  onPressSelf,
  onPressNone,
  onPressGroup,
  onPressRoom,
  onPressDevices,
  onPressScene,
}: TargetSelectionProps) {
  const { t } = useTranslation();
  // A missing store counts like an empty list: undefined and 0 both become false. With two groups
  // the length 2 gives true, and the row can be pressed.
  const hasGroups = Boolean(useGroupStore()?.listData.length);
  const hasDevices = Boolean(useDeviceStore()?.followingDevices.length);
  const hasScenes = Boolean(useSceneStore()?.listSceneData.length);
  const { target } = tk.device;
  const { no_group, devices_selection, scene_selection } = tk.group_selection;
  return (
    <SettingsSection>
      {children}
      {onPressSelf ? (
        <TargetListItem
          primary={t(target.self_title)}
          secondary={t(target.self_subtitle)}
          testID={testIds.device.target.self}
          onPress={onPressSelf}
        />
      ) : null}
      {onPressNone ? (
        <TargetListItem
          primary={t(target.none_title)}
          secondary={t(target.none_subtitle)}
          testID={testIds.device.target.none}
          onPress={onPressNone}
        />
      ) : null}
      <TargetListItem
        primary={t(target.group_title)}
        secondary={t(hasGroups ? target.group_subtitle : no_group.found)}
        disabled={!hasGroups}
        testID={testIds.device.target.group}
        onPress={onPressGroup}
      />
      <TargetListItem
        primary={t(target.room_title)}
        secondary={t(target.room_subtitle)}
        testID={testIds.device.target.room}
        onPress={onPressRoom}
      />
      {onPressDevices ? (
        <TargetListItem
          primary={t(target.device_title)}
          secondary={t(hasDevices ? target.device_subtitle : devices_selection.no_devices.title)}
          disabled={!hasDevices}
          testID={testIds.device.target.device}
          onPress={onPressDevices}
        />
      ) : null}
      {onPressScene ? (
        <TargetListItem
          primary={t(target.scene_title)}
          secondary={t(hasScenes ? target.scene_subtitle : scene_selection.no_scene.title)}
          disabled={!hasScenes}
          testID={testIds.device.target.scene}
          onPress={onPressScene}
        />
      ) : null}
    </SettingsSection>
  );
});
