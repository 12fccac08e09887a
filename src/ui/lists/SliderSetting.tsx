import type { ComponentProps } from 'react';
import { VStack } from '@/design-system';
import { ListItemSliderWithRange } from './ListItemSliderWithRange';
import { SliderSettingHeader } from './SliderSettingHeader';

type SliderSettingProps = ComponentProps<typeof ListItemSliderWithRange> &
  Pick<ComponentProps<typeof SliderSettingHeader>, 'icon' | 'title' | 'description'>;

/** A time that a device keeps: what it is for, and the slider that changes it. */
export const SliderSetting = ({ icon, title, description, ...sliderProps }: SliderSettingProps) => (
  <VStack>
    <SliderSettingHeader icon={icon} title={title} description={description} />
    <ListItemSliderWithRange aria-label={title} step={0.1} {...sliderProps} />
  </VStack>
);
