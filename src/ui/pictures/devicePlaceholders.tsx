/*
 * Placeholders for devices that are not configured yet: each pairs a picture from `devicePictures`
 * with a translated title and leaves the layout to `ImagePlaceholder`.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { devicePictures } from './devicePictures';
import { ImagePlaceholder } from './ImagePlaceholder';

interface FurnitureSensorPlaceholderProps {
  /**
   * Picks the picture alone; the default title is the same with and without a battery.
   */
  batteryDevice?: boolean;
  /**
   * Takes the place of the translated title. Only a missing label falls back to that, since `??`
   * lets an empty one through.
   */
  label?: string;
}

export function FurnitureSensorPlaceholder({
  batteryDevice = false,
  label,
}: FurnitureSensorPlaceholderProps) {
  const { t } = useTranslation();
  const { furnitureSensor, furnitureSensorBattery } = devicePictures;
  return (
    <ImagePlaceholder
      image={batteryDevice ? furnitureSensorBattery : furnitureSensor}
      title={label ?? t(tk.device.furnitureSensor.unconfigured)}
    />
  );
}

export function FurnitureSwitchPlaceholder() {
  const { t } = useTranslation();
  return (
    <ImagePlaceholder
      image={devicePictures.furnitureSwitch}
      title={t(tk.device.furnitureSwitch.unconfigured)}
    />
  );
}

/**
 * Shows the picture of the whole remote control, though its title speaks of a channel.
 */
export function RemoteChannelPlaceholder() {
  const { t } = useTranslation();
  return (
    <ImagePlaceholder image={devicePictures.remoteControl} title={t(tk.device.remote.unconfigured_channel)} />
  );
}

export function RemoteEcoPlaceholder() {
  const { t } = useTranslation();
  return <ImagePlaceholder image={devicePictures.remoteEco} title={t(tk.device.remoteEco.unconfigured)} />;
}
