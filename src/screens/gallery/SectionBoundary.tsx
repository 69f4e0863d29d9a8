import { Component, type ReactNode } from 'react';
import { Text } from 'react-native';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

/** Shows why a section failed in its place; the rest of the gallery goes on. */
export class SectionBoundary extends Component<{ children: ReactNode }, { error?: Error }> {
  override state: { error?: Error } = {};

  static getDerivedStateFromError(error: Error) {
    return { error };
  }

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    return (
      <Text aria-label="This section is broken" style={{ ...typo.p4, color: colors.red_100 }}>
        {error.stack ?? error.message}
      </Text>
    );
  }
}
