export interface SwitchProps {
  value?: boolean;
  /** Told the value that a press asks for. The owner keeps it, or doesn't. */
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  testID?: string;
  'aria-label'?: string;
}
