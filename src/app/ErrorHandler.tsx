import { Component, type ReactNode } from 'react';
import { Image, Platform, StyleSheet, View } from 'react-native';
import { logError } from '@/api/logger';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { startPicture } from '@/platform/startPicture';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import whoopsPage from '../../assets/images/quarla/illustrations/whoops_page.png';

interface State {
  failed: boolean;
}

/**
 * Replaces the app with a way back when drawing it fails. "Try again" mounts everything below afresh; the
 * store's contents and the GraphQL cache live outside and stay.
 */
export class ErrorHandler extends Component<{ children: ReactNode }, State> {
  override state: State = { failed: false };

  static getDerivedStateFromError(): State {
    return { failed: true };
  }

  override componentDidCatch(error: unknown) {
    logError(error);
    startPicture.hide();
    // The developer's error window hears only of what nobody has caught.
    if (__DEV__ && Platform.OS === 'web') reportError(error);
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return <WhoopsPage onTryAgain={() => this.setState({ failed: false })} />;
  }
}

function WhoopsPage({ onTryAgain }: { onTryAgain: () => void }) {
  return (
    <View style={styles.page}>
      <Image source={whoopsPage} style={styles.picture} resizeMode="cover" />
      <Text style={typo.h1}>Whoops!</Text>
      <Text style={typo.p4}>It looks like something went wrong here.</Text>
      <Text style={typo.p4}>Let’s try that again.</Text>
      <View style={styles.button}>
        <RoundedButton size="button1" presentation="heavy" onPress={onTryAgain}>
          <Text style={[typo.button3, { color: colors.quarla.functional.stone }]}>Try again</Text>
        </RoundedButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.quarla.functional.stone,
  },
  // Without width and height the browser lays the picture out at its own size.
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  button: { marginTop: 10 },
});
