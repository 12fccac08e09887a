export { IndeterminateProgressBar } from './IndeterminateProgressBar';
export { ProgressBar } from './ProgressBar';
export { ProgressCircular } from './ProgressCircular';
export { ProgressIndicator } from './ProgressIndicator';
