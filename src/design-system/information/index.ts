export { ErrorBox } from './ErrorBox';
export { ErrorBoxButton } from './ErrorBoxButton';
export { Indicator } from './Indicator';
export { InfoBox } from './InfoBox';
export { InfoBoxButton } from './InfoBoxButton';
