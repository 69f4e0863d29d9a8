/*
 * Leads the member through granting location and push, then reports that both are on. The
 * permissions are checked on opening, and the store's record of them decides what the one button
 * does: ask for what is lacking, or report and leave. Work started by opening or by a press runs
 * through guarded, so failures end up in parseError.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { parseError } from '@/api/parseError';
import { MainButton } from '@/components/buttons/MainButton';
import { legacyImages } from '@/components/legacyImages';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useRunning } from '@/hooks/generic/useRunning';
import { reportLocationAndPush } from '@/hooks/permissions/reportLocationAndPush';
import { usePermissions } from '@/hooks/permissions/usePermissions';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * The picture's share of the window's height: about 0.61, which gives 499 in a window 812 high.
 */
const PICTURE_SHARE = 499 / 812;

/** The step of the account set-up that turns on location and push messages. */
export function GetPermissions() {
  const navigation = useNavigation();
  const { width, height } = useWindowDimensions();
  const { checkPermissions, enablePermissions, hasBeenDenied, RESULTS } = usePermissions();
  // Both must be granted; location alone keeps the button on asking.
  const isGranted = useSelector(
    ({ privacy }: RootState) =>
      privacy.locationPermission === RESULTS.GRANTED && privacy.pushPermission === RESULTS.GRANTED,
  );
  const [isBusy, run] = useRunning();

  // Catches what the work throws, so its promise still resolves and run comes to an end. Only a
  // failed press is passed on as awaited, because there the member is waiting for a result; the
  // check on opening is not.
  async function guarded(functionName: string, work: () => Promise<void>) {
    try {
      await work();
    } catch (error) {
      const loggerDetails = { fileName: 'GetPermissions', functionName };
      parseError(error, { loggerDetails, isAwaited: functionName === 'press' });
    }
  }

  // Runs once on opening. The void matters, since an effect may return only a cleanup function and
  // not a promise.
  useEffect(() => void guarded('checkPermissions', checkPermissions), []);

  // Goes back only after a successful report. If it fails, the page stays and DONE can be pressed
  // again.
  async function finish() {
    const isReported = await reportLocationAndPush();
    if (isReported && navigation.isFocused()) navigation.goBack();
  }

  const press = () => run(() => guarded('press', isGranted ? finish : enablePermissions));

  // A full grant is looked at first in the label, so an earlier denial no longer counts once both
  // are granted.
  return (
    <PlainPage>
      <View style={styles.content}>
        <View style={styles.texts}>
          <Text center accessibilityRole="header" style={typo.h5}>
            Boost your earnings.
          </Text>
          <Text center style={styles.subTitle}>
            {
              "Set location services to 'Location Always' and enable push\n          notifications to maximize your cashback."
            }
          </Text>
        </View>
        <Image
          source={legacyImages.earn.enablePermissions}
          resizeMode="cover"
          style={{ width, height: height * PICTURE_SHARE }}
        />
      </View>
      <PageFooter>
        <MainButton
          buttonText={isGranted ? 'DONE' : hasBeenDenied ? 'Go to settings' : 'ENABLE'}
          fullLoading={isBusy}
          onPress={press}
        />
      </PageFooter>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  texts: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
  subTitle: { ...typo.p5, color: colors.quarla.functional.black_150 },
});
