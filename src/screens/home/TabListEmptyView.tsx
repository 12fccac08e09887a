import type { ReactNode } from 'react';
import { HStack, isIOS, VStack } from '@/design-system';
import { FloatingSpace } from './FloatingSpace';

interface TabListEmptyViewProps {
  ImagePlaceholderComponent: ReactNode;
  /** Android has a floating button instead. */
  IOSButton?: ReactNode;
}

/** What a tab shows as long as there is nothing in it. */
export const TabListEmptyView = ({ ImagePlaceholderComponent, IOSButton }: TabListEmptyViewProps) => (
  <VStack flex justifyContent="center">
    <VStack spacing={24}>
      {ImagePlaceholderComponent}
      {isIOS && IOSButton ? <HStack justifyContent="center">{IOSButton}</HStack> : null}
    </VStack>
    <FloatingSpace />
  </VStack>
);
