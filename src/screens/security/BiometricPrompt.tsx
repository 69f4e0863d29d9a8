import type { RouteProp } from '@react-navigation/native';
import { type ImageSourcePropType, LogBox, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { MainButton } from '@/components/buttons/MainButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { plainPage } from '@/components/page/plainPage';
import type { PinNavigation } from '@/components/pin/forgotPin';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { sensorPictures } from '@/hooks/security/sensorPictures';
import { BioAuthTypeMapping } from '@/hooks/security/sensors';
import { useEnableBiometrics } from '@/hooks/security/useEnableBiometrics';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { theming } from '@/theme/theming';
import { typo } from '@/theme/typo';
import { useOneAnswer } from './useOneAnswer';

// The callers of this page and of the PIN check pass functions on purpose.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

export interface BiometricPromptParams {
  onFinish?: () => void;
  titleName?: string;
  image?: ImageSourcePropType;
}

interface BiometricPromptProps {
  navigation: PinNavigation;
  route: RouteProp<{ BiometricPrompt: BiometricPromptParams | undefined }>;
}

/** The offer to pay with face or finger. */
export function BiometricPrompt({ navigation, route }: BiometricPromptProps) {
  const { biometryType, isSwitching, enable } = useEnableBiometrics();
  const sensor = biometryType && biometryType !== 'NONE' ? biometryType : 'BIOMETRICS';
  const {
    onFinish,
    titleName = BioAuthTypeMapping[sensor],
    image = sensorPictures[sensor],
  } = route.params ?? {};
  const finish = useOneAnswer(navigation, onFinish);

  return (
    <SafeAreaView style={plainPage.page}>
      <NavBarTop goBackAction={finish} />
      <View style={styles.message}>
        <Image source={image} resizeMode="contain" style={styles.picture} />
        <Text center accessibilityRole="header" style={typo.h5}>
          Authentically you
        </Text>
        <Text center style={styles.text}>
          Zelto takes away the risk by verifying every transaction via fingerprint, face or PIN to make sure
          no one else is using your money.
        </Text>
      </View>
      <View style={styles.buttons}>
        <MainButton
          theme={theming.useMulti2Theme()}
          buttonText={`Pay faster with ${titleName}`}
          fullLoading={isSwitching}
          onPress={async () => {
            if (await enable()) finish();
          }}
        />
        <RoundedButton
          isFullWidth
          size="button3"
          presentation="light-no-border"
          textColor={colors.quarla.functional.black_150}
          style={styles.later}
          buttonText="Set up later in Privacy & Security"
          onPress={finish}
        />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, ...layout.center, gap: size.fixed.regular, paddingHorizontal: size.fixed.large },
  picture: { width: 90, height: 90 },
  text: { ...typo.p2, color: colors.secondaryText },
  later: { backgroundColor: 'transparent' },
  buttons: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
});
