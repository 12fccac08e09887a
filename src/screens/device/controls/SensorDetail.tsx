/*
 * Builds the page of a sensor from what its module holds at the moment and from the rules of its
 * kind. The held target is first looked up in the stores, then its type picks a row from
 * sensorRules, and that row decides between the view of the target and the placeholder with a
 * footer for connecting. SensorTarget reads the same rules again to settle whether a press leads
 * to another choice and whether the migration check comes before it. A choice that is still
 * unsaved appears above all this through UnsavedChoice and does not change which of the two is
 * shown.
 */
import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, useTheme, VStack } from '@/design-system';
import type { ControlDevice } from '@/devices/parts/controls/DeviceControls';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { ListItemDeviceIcon } from '@/ui/device-icons/ListItemDeviceButton';
import { CardListItem } from '@/ui/lists/CardListItem';
import { CardSection } from '@/ui/lists/CardSection';
import { ControllableGroupView } from '@/ui/lists/ControllableGroupView';
import { ControllableSceneView } from '@/ui/lists/ControllableSceneView';
import { DevicesListItemView } from '@/ui/lists/DevicesListItemView';
import { ImagePlaceholder } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { SwapIcon } from '@/ui/switch-views/SwapIcon';
import { TargetGroupView } from '@/ui/switch-views/TargetGroupView';
import { TargetSceneView } from '@/ui/switch-views/TargetSceneView';
import { testIds } from '@/ui/testIds';
import { DeviceDetailScreen } from '../frame/DeviceDetailScreen';
import { InfoParagraph } from '../frame/InfoParagraph';
import { AboveToast } from './AboveToast';
import { ConnectFooter } from './ConnectFooter';
import { type SensorKind, sensorRules } from './sensorRules';
import { UnsavedChoice } from './UnsavedChoice';
import { useChooseTarget } from './useChooseTarget';
import { type FoundTarget, useFoundTarget } from './useFoundTarget';

interface SensorDetailProps {
  kind: SensorKind;
  device: ControlDevice;
  /** Shown while the sensor acts on nothing. */
  placeholder?: ReactNode;
  /** Below what the sensor acts on. */
  whenConnected?: ReactNode;
  /** Below everything, at any time. */
  children?: ReactNode;
}

/** The page of a sensor: what it acts on, or the way to something. */
export const SensorDetail = observerFC<SensorDetailProps>(
  'SensorDetail',
  ({ kind, device, placeholder = <SensorPlaceholder />, whenConnected, children }) => {
    // The default placeholder stands in only when the prop is undefined. A caller that passes null
    // gets an empty space instead.
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const { module } = device.controls;
    // This follows held, not target: the page shows what the sensor acts on now, while
    // UnsavedChoice names what is wanted. Without a module, or when the group or scene is no
    // longer in its store, found is null.
    const found = useFoundTarget(module?.held);
    const { rows, connect, hint } = sensorRules[kind];
    // A target can be found and still have no row. A furnitureSensor that holds a scene is an
    // example: its rows know only group, so row is undefined, target becomes null and the page
    // offers to connect as if nothing were held.
    const row = found && rows[found.type];
    const target = row ? found : null;
    // The footer for connecting is there exactly when no target is shown. It is also rendered
    // while module is undefined, so ConnectFooter has to accept that.
    return (
      <DeviceDetailScreen
        device={device}
        ScreenFooterComponent={target ? false : <ConnectFooter module={module} {...connect} />}
      >
        <ScreenScrollView>
          <UnsavedChoice module={module} />
          {module && target ? (
            <VStack spacing={spacing(2)}>
              <SensorTarget kind={kind} module={module} target={target} />
              {module.leavesSceneOn ? <InfoParagraph>{t(tk.device.sensor.stays_on)}</InfoParagraph> : null}
              {whenConnected}
              {hint && row !== 'plain' ? <InfoParagraph>{t(hint)}</InfoParagraph> : null}
            </VStack>
          ) : (
            placeholder
          )}
          {children ? <AboveToast>{children}</AboveToast> : null}
        </ScreenScrollView>
      </DeviceDetailScreen>
    );
  },
);

function SensorPlaceholder() {
  const { t } = useTranslation();
  return <ImagePlaceholder image={illustrations.empty.sensor} title={t(tk.device.sensor.unconfigured)} />;
}

interface SensorTargetProps {
  kind: SensorKind;
  module: DeviceModule;
  /**
   * Already looked up, so it carries the Group or Scene itself and not an id.
   */
  target: FoundTarget;
}

/**
 * Mounted only for a target that has a row in the rules of this kind, so row below is one of the
 * three values and not undefined.
 */
const SensorTarget = observerFC<SensorTargetProps>('SensorTarget', ({ kind, module, target }) => {
  const chooseTarget = useChooseTarget(module);
  const { rows, change } = sensorRules[kind];
  // The offers are worked out at the press, from what the module holds then. For a
  // lightingPadSensor that holds a group, change gives showSelf true; once it holds itself,
  // showSelf is false, because choosing the same again would change nothing.
  const choose = () => chooseTarget(change(module));
  // Created for each row, even where it goes unused, because hooks must run in the same order on
  // every render.
  const chooseUnlessMigrating = useMigrationCheck(choose);
  const row = rows[target.type];
  // A guarded row goes through the migration check and an open one navigates directly. For the
  // kind "sensor" this means that a press on a group is checked first, while a press on a scene is
  // not.
  const onPress = () => (row === 'guarded' ? chooseUnlessMigrating() : choose());
  const isPlain = row === 'plain';
  switch (target.type) {
    case 'self':
      // Leaving out onPress is what makes OwnDeviceView a row that can't be pressed, whereas
      // groups and scenes have separate components for that.
      return <OwnDeviceView module={module} onPress={isPlain ? undefined : onPress} />;
    case 'group':
      return isPlain ? (
        <ControllableGroupView group={target.group} />
      ) : (
        <TargetGroupView group={target.group} onPress={onPress} />
      );
    case 'scene':
      return isPlain ? (
        <ControllableSceneView scene={target.scene} />
      ) : (
        <TargetSceneView scene={target.scene} onPress={onPress} />
      );
  }
});

interface OwnDeviceViewProps {
  module: DeviceModule;
  onPress?: () => void;
}

/** The sensor switches what it is built into. */
const OwnDeviceView = observerFC<OwnDeviceViewProps>('OwnDeviceView', ({ module: { device }, onPress }) => {
  const { t } = useTranslation();
  // The name and icon come from the primary device of the node, so the row shows the whole product
  // and not its sensor part. A node without a primary device falls back to the device itself.
  const owner = device.node.primaryDevice ?? device;
  const count = t(tk.group_management.device.count.label.single);
  const icon = <ListItemDeviceIcon deviceType={owner.type} inactive />;
  // Without a handler there must be no swap icon and no title for controls, since both promise
  // that something can be changed.
  if (!onPress) {
    return <DevicesListItemView name={owner.nameLabel} description={count} IconComponent={icon} />;
  }
  return (
    <CardSection title={t(tk.common.controls)}>
      <CardListItem
        primary={owner.nameLabel}
        secondary={count}
        inactive
        leftDetail={icon}
        rightDetail={<SwapIcon />}
        onPress={onPress}
        testID={testIds.device.target.select}
      />
    </CardSection>
  );
});
