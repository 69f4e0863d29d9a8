import { View, type ViewProps } from 'react-native';

export interface TabContentProps extends ViewProps {
  /** For a tab bar to read. */
  tabLabel?: string;
}

export function TabContent({ tabLabel: _tabLabel, style, ...rest }: TabContentProps) {
  return <View {...rest} style={[{ flex: 1 }, style]} />;
}
