export const firmwareFileName = 'firmware_orvanta.zip';
export const firmware2FileName = 'firmware_orvanta_2.zip';
export const firmwareMireloFileName = 'firmware_mirelo.zip';
export const firmwareRozizeFileName = 'firmware_rozize.zip';
export const firmwareKabriFileName = 'firmware_kabri.zip';
export const firmwareConfiguratorFileName = 'firmware_configurator.zip';
export const firmwareEspFileName = 'firmware_esp32_ble_mesh.zip';
export const firmwareRemoteControlFileName = 'firmware_remote_control.zip';

/** What the maker has written itself. */
export const ownFirmware = new Set<string | undefined>([
  firmwareFileName,
  firmware2FileName,
  firmwareMireloFileName,
  firmwareRozizeFileName,
  firmwareKabriFileName,
  firmwareConfiguratorFileName,
]);

/** The version inside the packages. */
export const currentFirmwareVersion = '5.1.15';
export const currentEspFirmwareVersion = '1.6.2';
export const currentGatewayFirmwareVersion = '1.0.0';
/** The same for a node that reports a build number in place of a version. */
export const currentFirmwareBuildNumber = '2994';

/** Nodes below this version are offered an update. */
export const latestFirmwareVersion = '5.1.13';
export const latestEspFirmwareVersion = '1.6.2';
export const latestGatewayFirmwareVersion = '1.0.0';
export const latestZentrioTwoWireFirmwareVersion = '5.1.14';
export const latestZentrioWithSensorFirmwareVersion = '5.1.15';
export const latestWallControllerFirmwareVersion = '5.1.15';

/** An update of the maker's nodes from below this version has to migrate them. */
export const migrationRequiredFirmwareVersion = '5.0.10';

export const currentBootloaderVersion = '4.2.4';
/** Stands for a bootloader that can't tell its version: it needs an update. */
export const fallbackBootloaderVersion = '<4.0.3';
