import type { ComponentProps, ReactNode } from 'react';
import { type IconKind, isIOS, Switch } from '@/design-system';
import { ChoiceCell } from '../lists/ChoiceCell';
import { SectionCell, SectionChevron, SectionIcon, SettingsSection } from '../lists/settingsSections';
import { OverlayIndicatorIcon } from '../screen/OverlayIndicatorIcon';
import { Screen, type ScreenProps } from '../screen/Screen';
import { ScreenScrollView } from '../screen/ScreenScrollView';

export interface SettingsRow {
  title: string;
  text?: string;
  textProps?: ComponentProps<typeof SectionCell>['secondaryProps'];
  icon?: IconKind;
  /** A dot on the icon says that there is something new behind the row. */
  hasNews?: boolean;
  /** Without it, the row only tells something. */
  onPress?: () => void;
  disabled?: boolean;
  /** What a press has started isn't done yet. */
  isLoading?: boolean;
  /** Makes the row a switch. */
  isOn?: boolean;
  /** Makes it one of several rows of which one is chosen. */
  isSelected?: boolean;
  /** At the end, in place of the mark of a row that opens a page. */
  detail?: ReactNode;
  testID?: string;
}

export interface SettingsGroup {
  title?: string;
  rows?: readonly SettingsRow[];
  /** Cells that follow the rows. */
  children?: ReactNode;
}

interface SettingsPageProps extends ScreenProps {
  groups?: readonly SettingsGroup[];
  /** Below the groups; `children` stand above them. */
  end?: ReactNode;
}

/** The frame of a page of settings: of the app, of a network, of a device. */
export const SettingsPage = ({ groups = [], end, children, ...screenProps }: SettingsPageProps) => (
  <Screen modal={isIOS} {...screenProps}>
    <ScreenScrollView>
      {children}
      {groups.map((group) => (
        <SettingsRows key={group.title ?? group.rows?.[0]?.title ?? ''} {...group} />
      ))}
      {end}
    </ScreenScrollView>
  </Screen>
);

export const SettingsRows = ({ title, rows = [], children }: SettingsGroup) => (
  <SettingsSection title={title}>
    {rows.map((row) => (
      <SettingsCell key={row.title} {...row} />
    ))}
    {children}
  </SettingsSection>
);

function SettingsCell({
  title,
  text,
  textProps,
  icon,
  hasNews = false,
  onPress,
  disabled = false,
  isLoading = false,
  isOn,
  isSelected,
  detail,
  testID,
}: SettingsRow) {
  const cellProps = {
    primary: title,
    secondary: text,
    secondaryProps: textProps,
    leftDetail: icon && (
      <OverlayIndicatorIcon isIndicatorShown={hasNews}>
        <SectionIcon kind={icon} disabled={disabled} />
      </OverlayIndicatorIcon>
    ),
    loading: isLoading,
    disabled,
    testID,
  };
  if (isSelected !== undefined && onPress) {
    return <ChoiceCell {...cellProps} enabled={!isLoading} isSelected={isSelected} onPress={onPress} />;
  }
  const mark =
    isOn === undefined ? (
      onPress && <SectionChevron disabled={disabled} />
    ) : (
      <Switch value={isOn} onValueChange={onPress} disabled={disabled || isLoading} />
    );
  return (
    <SectionCell
      {...cellProps}
      enabled={onPress !== undefined && !isLoading}
      onPress={onPress}
      rightDetail={detail ?? mark}
    />
  );
}
