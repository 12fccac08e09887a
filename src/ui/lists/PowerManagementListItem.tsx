import type { ReactNode } from 'react';
import { createViewStyle, HStack, ProgressIndicator, RadioButton, useDrawnColors } from '@/design-system';
import { testIds } from '../testIds';
import { SectionCell } from './settingsSections';

interface PowerManagementListItemProps {
  title: string;
  subtitle: string;
  isSelected: boolean;
  /** The choice is on its way to the devices. */
  isLoading?: boolean;
  onPress: () => void;
  disabled?: boolean;
  RightDetail?: ReactNode;
}

const mark = createViewStyle({ minWidth: 48, minHeight: 48 });

/** One of the ways in which lights start after a power outage. */
export function PowerManagementListItem({
  title,
  subtitle,
  isSelected,
  isLoading = false,
  onPress,
  disabled = false,
  RightDetail,
}: PowerManagementListItemProps) {
  const tokens = useDrawnColors();
  return (
    <SectionCell
      primary={title}
      secondary={subtitle}
      secondaryProps={{ numberOfLines: 2 }}
      disabled={disabled}
      enabled={!isLoading}
      onPress={onPress}
      testID={testIds.settings.powerSettings.option}
      rightDetail={
        <HStack alignItems="center" justifyContent="center" style={mark}>
          {isLoading ? (
            <ProgressIndicator size="small" color={tokens['md.sys.color.primary']} />
          ) : (
            <>
              <RadioButton selected={isSelected} enabled={!disabled} onPress={onPress} />
              {RightDetail}
            </>
          )}
        </HStack>
      }
    />
  );
}
