import { ActivityIndicator } from 'react-native';

export type SpinnerType = 'ThreeBounce' | 'Wave' | 'Circle' | 'Arc' | 'ArcAlt' | 'Pulse';

export interface SpinnerProps {
  type?: SpinnerType;
  size?: number;
  color?: string;
}

export function Spinner({ size = 30, color }: SpinnerProps) {
  return <ActivityIndicator size={size} color={color} />;
}
