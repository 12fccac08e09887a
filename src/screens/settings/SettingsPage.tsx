import type { ReactNode } from 'react';
import { type IconKind, isIOS, Switch } from '@/design-system';
import { ChoiceCell } from '@/ui/lists/ChoiceCell';
import { SectionCell, SectionChevron, SectionIcon, SettingsSection } from '@/ui/lists/settingsSections';
import { Screen, type ScreenProps } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';

export interface SettingsRow {
  title: string;
  text?: string;
  icon?: IconKind;
  /** Without it, the row only tells something. */
  onPress?: () => void;
  disabled?: boolean;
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
  rows: readonly SettingsRow[];
}

interface SettingsPageProps extends ScreenProps {
  groups: readonly SettingsGroup[];
  /** Below the groups; `children` stand above them. */
  end?: ReactNode;
}

/** The frame of a page of settings. */
export const SettingsPage = ({ groups, end, children, ...screenProps }: SettingsPageProps) => (
  <Screen modal={isIOS} {...screenProps}>
    <ScreenScrollView>
      {children}
      {groups.map((group) => (
        <SettingsRows key={group.title ?? group.rows[0]?.title} {...group} />
      ))}
      {end}
    </ScreenScrollView>
  </Screen>
);

export const SettingsRows = ({ title, rows }: SettingsGroup) => (
  <SettingsSection title={title}>
    {rows.map((row) => (
      <SettingsCell key={row.title} {...row} />
    ))}
  </SettingsSection>
);

function SettingsCell({
  title,
  text,
  icon,
  onPress,
  disabled = false,
  isOn,
  isSelected,
  detail,
  testID,
}: SettingsRow) {
  const cellProps = {
    primary: title,
    secondary: text,
    leftDetail: icon && <SectionIcon kind={icon} disabled={disabled} />,
    disabled,
    testID,
  };
  if (isSelected !== undefined && onPress) {
    return <ChoiceCell {...cellProps} isSelected={isSelected} onPress={onPress} />;
  }
  const mark =
    isOn === undefined ? (
      onPress && <SectionChevron disabled={disabled} />
    ) : (
      <Switch value={isOn} onValueChange={onPress} disabled={disabled} />
    );
  return (
    <SectionCell
      {...cellProps}
      enabled={onPress !== undefined}
      onPress={onPress}
      rightDetail={detail ?? mark}
    />
  );
}
