import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SocialAvatar } from '@/components/avatars/SocialAvatar';
import { Text } from '@/components/primitives/Text';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import logo from '../../../assets/app/start.png';

/**
 * Who invited the visitor, or else the logo. The picture that the app starts with has it: drawing it would take a library that
 * nothing else needs so early.
 */
export function WalkthroughHeader() {
  const referral = useSelector(({ attribution }: RootState) => attribution.referral);
  const { account_avatar_url, business_name: businessName, firstName, lastName, seat_id } = referral ?? {};
  const referrer = businessName || [firstName, lastName].filter(Boolean).join(' ');
  // A link can lack the name.
  if (!referrer) {
    return (
      <View accessible role="img" aria-label="Zelto" style={styles.logo}>
        <Image source={logo} style={styles.picture} />
      </View>
    );
  }

  return (
    <View style={styles.referrer}>
      <SocialAvatar
        size={20}
        primaryUrl={account_avatar_url}
        primaryName={businessName || firstName}
        primaryUserId={seat_id}
      />
      <Text style={typo.title5}>{`Referred by ${referrer}`}</Text>
    </View>
  );
}

/** The drawing keeps this much free beside the letters, which stand in line with the text below. */
const LOGO_INSET = 7;

const styles = StyleSheet.create({
  logo: { marginLeft: -LOGO_INSET },
  picture: { width: 70, height: 50 },
  referrer: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
});
