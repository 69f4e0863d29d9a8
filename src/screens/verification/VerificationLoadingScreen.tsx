import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { logError } from '@/api/logger';
import { tellFailure } from '@/api/tellFailure';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { removePages } from '@/hooks/app/closePages';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useUnfinished } from '@/hooks/app/useUnfinished';
import type { IdentityFlow } from '@/hooks/verification/identityFlow';
import { usePlaidLink } from '@/hooks/verification/usePlaidLink';
import { typo } from '@/theme/typo';

export interface VerificationLoadingParams extends IdentityFlow {
  /** The check answers what the law asks of a financial service, and ends with thanks in place of the Pay tab. */
  isKYC?: boolean;
}

/**
 * Lies under the pages on which a member shows an ID and their face. It opens them when it opens, so that they belong
 * to it: going back ends everything that still waits.
 */
export function VerificationLoadingScreen() {
  useUnfinished();
  const navigation = useNavigation();
  const { isKYC } = useRoute<'VerificationLoadingScreen'>().params ?? {};
  const { openPlaidLink } = usePlaidLink();
  const hasBegun = useRef(false);

  const begin = useEffectEvent(async () => {
    try {
      await openPlaidLink({ product: 'IDV', isIDV: true, isKYC });
    } catch (error) {
      logError(error, { fileName: 'VerificationLoadingScreen', functionName: 'openPlaidLink' });
      if (!navigation.isFocused()) return;
      tellFailure(error, {
        level: ZeltoNotificationLevel.DANGER,
        title: 'We couldn’t start the identity check.',
        message: 'Please try again later.',
      });
      navigation.goBack();
    }
  });

  useEffect(() => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    void begin();
  }, []);

  // Whoever goes elsewhere, by a push message for example, does not come back to a page that waits for nothing.
  useEffect(
    () => navigation.addListener('blur', () => removePages(navigation, ['VerificationLoadingScreen'])),
    [],
  );

  return (
    <PlainPage>
      <View style={styles.centre}>
        <Loader size={40} type="ArcAlt" text="Please wait..." textStyle={typo.subtitle1} />
      </View>
    </PlainPage>
  );
}

const styles = StyleSheet.create({ centre: { flex: 1 } });
