export { BasicSlider } from './BasicSlider';
export { CompatSlider } from './CompatSlider';
export { Slider } from './Slider';
