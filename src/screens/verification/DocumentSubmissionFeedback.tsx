/*
 * Shows the outcome page for one status of the identity check, chosen by the route's statusType,
 * which picks a set of details from a table. The outer component only does that lookup; the inner
 * one draws title, picture and buttons from the details and decides what each button reports and
 * where it leads. Both buttons act only while the page has focus. Where a failed attempt is
 * reported, that happens before the store is changed or the page is left, since the report reads
 * the store.
 */
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { Icon } from '@/components/icons/Icon';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Text } from '@/components/primitives/Text';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import { submitDocumentVerification } from '@/hooks/members/useDocumentVerification';
import { NavigationService } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { EncryptionNotice } from './EncryptionNotice';
import { type FeedbackPageDetails, type FeedbackType, pageDetailsByFeedbackType } from './feedbackPages';
import { SupportLine } from './SupportLine';

export interface DocumentSubmissionFeedbackParams {
  statusType: FeedbackType;
}

/** Tells how a step of the identity check ended, and leads on. */
export function DocumentSubmissionFeedback() {
  // Without params statusType is undefined, the lookup finds nothing, and the page draws null
  // instead of throwing.
  const { statusType } = useRoute<'DocumentSubmissionFeedback'>().params ?? {};
  const details: FeedbackPageDetails | undefined = pageDetailsByFeedbackType[statusType];
  // Stands before the return because a hook must run on every render, with or without details.
  useCloseIf(!details);
  // The key makes a change of statusType mount a new Feedback, so nothing is carried over from the
  // outcome shown before.
  return details ? <Feedback key={statusType} statusType={statusType} details={details} /> : null;
}

interface Props extends DocumentSubmissionFeedbackParams {
  details: FeedbackPageDetails;
}

function Feedback({ statusType, details }: Props) {
  const navigation = useNavigation();
  // Taken apart on every render, though only the nav bar uses it, so each entry of the table needs
  // a returnRoute even when hasNavBar is off.
  const { route, params } = details.returnRoute;

  function navigateToNextRoute() {
    // A second tap, which would report another failed attempt.
    if (!navigation.isFocused()) return;
    const isRefused = statusType === 'ID_FAILURE' || statusType === 'SELFIE_FAILURE';
    // The report takes what the store holds now, so it comes first.
    if (isRefused) void submitDocumentVerification({ success: false, shouldResetVerificationState: false });
    // Only a refused document clears the answer on whether the ID is supported; after
    // SELFIE_FAILURE it stays as it was. Cleared any earlier, the report above would go out
    // without it.
    if (statusType === 'ID_FAILURE') {
      store.dispatch({ type: 'SET_IS_SUPPORTED_ID_STATUS', isSupportedId: null });
    }
    // The retry flag goes along only after a refusal. Any other status opens the next route
    // without params, so that page begins as a first attempt.
    void NavigationService.navigate(details.nextRoute, isRefused ? { isRetryAttempt: true } : undefined);
  }

  // Behind "Not now": the member gives up for the moment. Unlike the retry above, the report asks
  // for the verification state to be reset, and it is sent only where the details call for it.
  // TabPay opens in either case, without waiting for the report.
  function submitDocumentVerificationAttempt() {
    if (!navigation.isFocused()) return;
    if (details.shouldSubmitDocumentAttempt) {
      void submitDocumentVerification({ success: false, shouldResetVerificationState: true });
    }
    void NavigationService.navigate('TabPay');
  }

  return (
    <PageSafeArea style={plainPage.page}>
      {details.hasNavBar && <NavBarTop goBackAction={() => void NavigationService.navigate(route, params)} />}
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Head {...details} />
        <Text center accessibilityRole="header" style={typo.h3}>
          {details.title}
        </Text>
        <Text center style={styles.subtitle}>
          {details.subtitle}
        </Text>
        {details.hasContactSupport && <SupportLine center />}
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        {details.showEncryptionDetails && <EncryptionNotice />}
        <Button theme={details.buttonTheme} title={details.buttonText} onPress={navigateToNextRoute} />
        {details.hasNotNowButton && (
          <Button
            theme="gray_on_white"
            title="Not now"
            textStyle={styles.notNow}
            onPress={submitDocumentVerificationAttempt}
          />
        )}
      </SafeAreaView>
    </PageSafeArea>
  );
}

/** On a phone lower than this the picture gives way to the words. */
const LOW_PHONE = 740;

/**
 * imageType tells which shape imageDetails has: a picture with its own style, or the props of an
 * icon. The check must come before either is taken apart.
 */
function Head(details: FeedbackPageDetails) {
  const { height } = useWindowDimensions();
  if (details.imageType === 'IMAGE') {
    const { imageSource, imageStyle } = details.imageDetails;
    // Either false, which a style array skips, or a height that overrides the one in imageStyle
    // because it comes later. In a window 700 high a picture of 200 is drawn at 100; at exactly
    // 740 it keeps its 200.
    const isLow = height < LOW_PHONE && { height: imageStyle.height / 2 };
    return <Image aria-hidden source={imageSource} resizeMode="contain" style={[imageStyle, isLow]} />;
  }
  // marginTop belongs to the View around the icon; the rest is handed to Icon as its props.
  const { marginTop, ...icon } = details.imageDetails;
  return (
    <View aria-hidden style={{ marginTop }}>
      <Icon {...icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    gap: size.fixed.regular,
    paddingTop: size.fixed.large,
    paddingHorizontal: size.fixed.regular,
  },
  subtitle: { ...typo.p4, paddingHorizontal: size.fixed.regular, color: colors.black_200 },
  footer: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
  notNow: { ...typo.b2, color: colors.black_200 },
});
