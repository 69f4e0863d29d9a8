import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { logError } from '@/api/logger';
import { MainButton } from '@/components/buttons/MainButton';
import { onFirstTap } from '@/components/buttons/onFirstTap';
import { CoinLoadingIndicator } from '@/components/overlays/CoinLoadingIndicator';
import { Text } from '@/components/primitives/Text';
import { setToken } from '@/hooks/session/openSession';
import {
  openSignInPortal,
  type PortalReturn,
  readLateAnswer,
  readPortalReturn,
} from '@/hooks/session/signInPortal';
import { NavigationService } from '@/navigation/NavigationService';
import { authBrowser } from '@/platform/authBrowser';
import { system } from '@/platform/system';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { WalkthroughHeader } from './WalkthroughHeader';

const background = require('../../../assets/images/session/login-graphic.jpg') as ImageSourcePropType;

/** Its clouds end at this share of its height: what is written begins below them. */
const picture = { width: 390, height: 844, clouds: 0.63 };

/** A window lower than this has no room for large print under the picture. */
const LOW = 700;

const LOADING_BLUR = 18;

/** The address that started the app never goes away, but it is obeyed once. */
let obeyedLaunchUrl: string | null = null;

async function obeyLaunchUrl(follow: (answer: PortalReturn) => Promise<void>) {
  const url = await system.launchUrl();
  if (!url || url === obeyedLaunchUrl) return;
  obeyedLaunchUrl = url;
  const answer = readLateAnswer(url);
  if (answer) await follow(answer);
  else if (readPortalReturn(url)?.loginWithPassword) await NavigationService.navigate('loginWithEmail');
}

async function followPortal(answer: PortalReturn | undefined, onSession: () => void) {
  if (!answer) return;
  const { accessToken, refreshToken, loginWithPassword, loginWithApple } = answer;
  // Only a session takes time. Over the login page, the closing indicator would take the focus from its fields.
  if (accessToken) onSession();
  if (loginWithPassword) void NavigationService.navigate('loginWithEmail', { loginWithApple });
  // A session that could not be opened has been logged, and the member is still here to try again.
  await setToken(accessToken, refreshToken).catch(() => authBrowser.close());
}

/** The signed-out front door. Everybody comes in through the sign-in portal. */
export function Walkthrough() {
  const [step, setStep] = useState<'pitch' | 'portal' | 'session'>('pitch');
  const isLoading = step === 'session';
  const { width, height } = useWindowDimensions();
  const [pitchTop, setPitchTop] = useState(height);
  const isLow = height < LOW;

  const follow = (answer: PortalReturn | undefined) =>
    followPortal(answer, () => setStep('session')).finally(() => setStep('pitch'));

  useEffect(() => {
    obeyLaunchUrl(follow).catch((error) =>
      logError(error, { fileName: 'Walkthrough', functionName: 'obeyLaunchUrl' }),
    );
    return system.onAddress((url) => {
      const answer = readLateAnswer(url);
      if (answer) void follow(answer);
    });
  }, []);

  const signIn = async () => {
    setStep('portal');
    await follow(await openSignInPortal(true));
  };

  return (
    <View style={styles.screen}>
      <Image
        source={background}
        resizeMode="cover"
        blurRadius={isLoading ? LOADING_BLUR : 0}
        style={[styles.picture, placeOfPicture(width, height, pitchTop)]}
      />
      {!isLoading && (
        <SafeAreaView style={styles.content}>
          <WalkthroughHeader />
          <View
            onLayout={({ nativeEvent }) => setPitchTop(nativeEvent.layout.y)}
            style={[styles.pitch, isLow && styles.tight]}
          >
            <Text accessibilityRole="header" style={isLow ? typo.h4 : typo.h2}>
              Your money on max
            </Text>
            <Text style={isLow ? styles.smallPrint : typo.p1}>
              Who wants to spend without getting anything back? Not us. Zelto is where spending = earning, and
              where you and your friends all help each other get richer.
            </Text>
            <MainButton buttonText="Continue" loading={step === 'portal'} onPress={onFirstTap(signIn)} />
          </View>
        </SafeAreaView>
      )}
      <CoinLoadingIndicator isVisible={isLoading} text="Logging in..." />
    </View>
  );
}

/** Covers the window, with the clouds above what is written, as far as the picture reaches. */
function placeOfPicture(width: number, height: number, pitchTop: number) {
  const scale = Math.max(width / picture.width, height / picture.height);
  const size = { width: picture.width * scale, height: picture.height * scale };
  const top = pitchTop - picture.clouds * size.height;
  return { ...size, left: (width - size.width) / 2, top: Math.min(0, Math.max(height - size.height, top)) };
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  picture: { position: 'absolute' },
  content: { flex: 1, justifyContent: 'space-between', padding: size.fixed.medium },
  pitch: { gap: size.fixed.regular },
  tight: { gap: size.fixed.extraSmall },
  smallPrint: { ...typo.p3, lineHeight: 20 },
});
