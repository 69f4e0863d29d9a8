import { type StyleProp, Switch, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';

interface LabelledSwitchProps {
  /** Read out; nothing of it is drawn. */
  label: string;
  value: boolean;
  disabled?: boolean;
  onChange: (value: boolean) => void;
  /** Of the track while it is on. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

const { black_400, green } = colors.quarla.functional;

export function LabelledSwitch({
  label,
  value,
  disabled,
  onChange,
  color = green,
  style,
}: LabelledSwitchProps) {
  return (
    <Switch
      accessibilityLabel={label}
      value={value}
      disabled={disabled}
      onValueChange={onChange}
      trackColor={{ false: black_400, true: color }}
      thumbColor={colors.white}
      ios_backgroundColor={black_400}
      // The browser has a property of its own for the knob of a switch that is on.
      {...{ activeThumbColor: colors.white }}
      style={style}
    />
  );
}
