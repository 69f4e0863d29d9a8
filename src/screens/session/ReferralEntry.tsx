/*
 * Shows who sent an invitation and leads on to the sign-up. The referral in the store is turned
 * into a name, initials and a picture address, while a separate check by referral id decides
 * between the active and the expired label. Neither an unknown referrer nor an expired link blocks
 * the button: the first raises an alert, the second adds a text that is also announced.
 */
import { useEffect, useState } from 'react';
import { type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { AvatarInitials } from '@/components/avatars/AvatarInitials';
import { Button } from '@/components/buttons/Button';
import { Banner } from '@/components/cards/Banner';
import { Image } from '@/components/primitives/Image';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { Text } from '@/components/primitives/Text';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { checkReferralId } from '@/hooks/members/existenceChecks';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { referrerOf } from './referrer';
import { WalkthroughHeader } from './WalkthroughHeader';

const banner = require('../../../assets/images/network_top_banner.jpg') as ImageSourcePropType;

/**
 * Both the visible text and the live region use this, so what is read out matches what is seen.
 */
const EXPIRED =
  'This referral link has expired. Ask for a new refer code: you can enter it when you sign up.';

/** Whether the invitation counts no more. Without an answer it does: the sign-up asks again. */
function useHasExpired(): boolean {
  const referralId = useSelector(({ attribution }: RootState) => attribution.referralId);
  // Keeps the id that was refused instead of a plain flag. If the answer for one invitation
  // arrives after another has replaced it, the ids differ and the new one is not marked as
  // expired.
  const [expiredId, setExpiredId] = useState<string>();
  useEffect(() => {
    if (!referralId) return;
    void checkReferralId(referralId).then((exists) => {
      // Only a plain false counts as a no. Any other result, such as undefined, leaves the
      // invitation active.
      if (exists === false) setExpiredId(referralId);
    });
  }, [referralId]);
  // Without an id both sides would be undefined and therefore equal, so the first test keeps a
  // page without an invitation from being called expired.
  return !!referralId && referralId === expiredId;
}

/** Greets a visitor who was invited. */
export function ReferralEntry() {
  const navigation = useNavigation();
  const referral = useSelector(({ attribution }: RootState) => attribution.referral);
  const { isKnown, shownName, avatarName, pictureUrl } = referrerOf(referral);
  // Remembers which address failed, so a referral with a different picture still gets its own try
  // before the initials take over.
  const [brokenUrl, setBrokenUrl] = useState<string>();
  const hasExpired = useHasExpired();

  // Runs on arrival and again only when isKnown changes, so other renders do not repeat the alert.
  useEffect(() => {
    if (isKnown) return;
    showAlert({
      level: ZeltoNotificationLevel.WARNING,
      title: 'Error Processing Referral',
      message: 'Try the referral link again. Contact support if problem persists',
      duration: 5000,
    });
  }, [isKnown]);

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.header}>
        <WalkthroughHeader />
      </View>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.grow}>
        <View style={styles.content}>
          <Text style={styles.label}>{hasExpired ? 'EXPIRED REFER LINK' : 'ACTIVE REFER LINK'}</Text>
          <Text center accessibilityRole="header" style={typo.h4}>
            You were referred by:
          </Text>
          {pictureUrl && pictureUrl !== brokenUrl ? (
            <Image
              accessible
              aria-label={shownName}
              source={{ uri: pictureUrl }}
              onError={() => setBrokenUrl(pictureUrl)}
              style={styles.picture}
            />
          ) : (
            <AvatarInitials name={avatarName} containerStyle={styles.initials} textStyle={styles.letters} />
          )}
          <Text center style={typo.title2}>
            {shownName}
          </Text>
          <LiveRegion says={hasExpired ? EXPIRED : ''}>
            {hasExpired && (
              <Text center style={typo.p3}>
                {EXPIRED}
              </Text>
            )}
          </LiveRegion>
        </View>
        <Banner
          image={banner}
          height={146}
          horizontalAlign="center"
          noPadding
          containerStyle={styles.banner}
          superTitle="Sign-up to get 2 Vouchers for"
          superTitleStyle={styles.white}
          title="Up to 25% cashback"
          titleStyle={styles.offer}
          subTitle="at select popular stores."
        />
      </ScrollView>
      <View style={styles.footer}>
        <Button title="Start earning" onPress={() => navigation.navigate('Entry')} />
      </View>
    </SafeAreaView>
  );
}

const PICTURE = 100;

/**
 * Picture and initials share this 100 by 100 box with a radius of 50, so the name below does not
 * move when one replaces the other.
 */
const circle = { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 };

/**
 * The two flexGrow styles work together: a short page is stretched to the height of the scroll
 * view, and the content takes the spare room, which puts the banner at the bottom. A taller page
 * simply scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: { padding: size.fixed.medium },
  grow: { flexGrow: 1 },
  content: { flexGrow: 1, ...layout.center, gap: size.fixed.regular, padding: size.fixed.regular },
  label: { ...typo.label3, color: colors.secondaryText },
  picture: circle,
  initials: { ...circle, ...layout.center, paddingTop: 0, borderWidth: 5, borderColor: colors.white },
  letters: { fontSize: 32, lineHeight: 40 },
  banner: layout.column.hCenter,
  white: { color: colors.white },
  offer: { ...typo.h5, color: colors.white },
  footer: { padding: size.fixed.regular },
});
