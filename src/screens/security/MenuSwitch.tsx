import { Switch } from 'react-native';
import { colors } from '@/theme/colors';

interface MenuSwitchProps {
  label: string;
  value: boolean;
  disabled: boolean;
  onChange: (value: boolean) => void;
}

const { black_400, green } = colors.quarla.functional;

export function MenuSwitch({ label, value, disabled, onChange }: MenuSwitchProps) {
  return (
    <Switch
      accessibilityLabel={label}
      value={value}
      disabled={disabled}
      onValueChange={onChange}
      trackColor={{ false: black_400, true: green }}
      thumbColor={colors.white}
      ios_backgroundColor={black_400}
      // The browser has a property of its own for the knob of a switch that is on.
      {...{ activeThumbColor: colors.white }}
    />
  );
}
