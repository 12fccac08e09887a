export { ControlCard } from './ControlCard';
export { ControlCardSlider } from './ControlCardSlider';
