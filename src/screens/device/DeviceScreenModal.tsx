export { DeviceScreen as DeviceScreenModal } from './DeviceScreen';
