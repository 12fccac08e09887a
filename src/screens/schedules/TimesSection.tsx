import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createViewStyle, isAndroid } from '@/design-system';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { Timeline } from './Timeline';

const sideBySide = createViewStyle({ flexDirection: 'row' });
const filling = createViewStyle({ flex: 1 });

interface TimesSectionProps {
  title?: string;
  /** There are two rows, the start and the end. */
  hasEnd: boolean;
  children: ReactNode;
}

/** The times of a schedule. Android joins its start and its end with a line. */
export const TimesSection = ({ title, hasEnd, children }: TimesSectionProps) =>
  isAndroid && hasEnd ? (
    <SettingsSection title={title}>
      <View style={sideBySide}>
        <Timeline />
        <View style={filling}>{children}</View>
      </View>
    </SettingsSection>
  ) : (
    <SettingsSection title={title}>{children}</SettingsSection>
  );
