import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/api/alerts';
import { Button } from '@/components/buttons/Button';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { BannerCard } from '@/components/cards/BannerCard';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { PageHeader } from '@/components/headers/PageHeader';
import { inviteImages } from '@/components/images/invite';
import { VouchersList } from '@/components/merchants/VouchersList';
import { Page } from '@/components/page/Page';
import { PageFooter } from '@/components/page/PageFooter';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useReferCode } from '@/hooks/network/referralLink';
import { getAndUpdateSeatsToRedux } from '@/hooks/session/useAccountSeats';
import { clipboard } from '@/platform/clipboard';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { InviteRewards } from './InviteRewards';
import { InviteShare } from './InviteShare';

export interface InviteParams {
  /** Counts the pending bonuses of this seat only. */
  seatId?: string;
}

/** Where a member spreads the link of the seat that they act as. */
export function Invite() {
  const { seatId } = useRoute<'Invite'>().params ?? {};
  // The code may have been changed on another phone.
  useEffect(() => void getAndUpdateSeatsToRedux(), []);
  return (
    <Page>
      <SmartScroll
        clockGround={colors.white}
        refreshControl={
          <PullToRefresh refreshing={false} onRefresh={() => void getAndUpdateSeatsToRedux()} />
        }
      >
        <PageHeader
          isGoBack
          hasHelp
          title={'Give your\nfriends 25%\ncashback.'}
          titleContainerStyle={styles.title}
        />
        <Text style={[typo.subtitle2, styles.lead]}>{'Then earn every time they pay with\u00a0Zelto.'}</Text>
        <InviteRewards seatId={seatId}>
          <RuleDivider size="lg" style={styles.rule} />
          <InviteContactsEntry />
          <RuleDivider size="lg" style={styles.rule} />
          <InviteReferCode />
          <RuleDivider size="lg" style={styles.rule} />
          <Text accessibilityRole="header" style={[typo.h8, styles.heading]}>
            Featured boosts
          </Text>
          <View style={styles.shops}>
            <VouchersList />
          </View>
        </InviteRewards>
      </SmartScroll>
      <PageFooter>
        <InviteShare />
      </PageFooter>
    </Page>
  );
}

function InviteContactsEntry() {
  const { navigate } = useNavigation();
  return (
    <View style={styles.section}>
      <BannerCard
        theme="multi2"
        backgroundColor={colors.quarla.functional.black_500}
        rightArrowHasBackground
        title="Find your friends"
        subtitle="to invite and earn with."
        heroImage={<Image source={inviteImages.HeartGlossy} style={styles.heart} />}
        onPress={() => navigate('InviteContacts')}
      />
    </View>
  );
}

function InviteReferCode() {
  const { navigate } = useNavigation();
  const referCode = useReferCode();

  async function copy(code: string) {
    await clipboard.setText(code);
    showAlert({
      level: ZeltoNotificationLevel.SUCCESS,
      title: 'Copied',
      message: 'Your refer code has been copied.',
    });
  }

  return (
    <View style={[styles.section, styles.code]}>
      <View style={styles.copy}>
        <Button
          outline
          widthAuto
          size="small"
          theme="black"
          title={referCode ?? '–'}
          accessibilityHint="Copies your refer code"
          disabled={!referCode}
          onPress={() => referCode && void copy(referCode)}
          containerStyle={styles.codeButton}
        />
        <Text style={[typo.cardBody4, styles.hint]}>Tap to copy refer code</Text>
      </View>
      <RoundedButton
        buttonText="Edit"
        size="button3"
        presentation="heavy"
        onPress={() => navigate('EditReferCode')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginLeft: size.fixed.regular - size.fixed.small },
  rule: { marginVertical: size.fixed.regular },
  lead: { paddingHorizontal: size.fixed.regular, marginBottom: size.fixed.regular },
  heart: { width: 40, height: 40 },
  section: { paddingHorizontal: size.fixed.regular },
  heading: { paddingHorizontal: size.fixed.regular, marginBottom: size.fixed.small },
  shops: { minHeight: 130, paddingLeft: size.fixed.regular, paddingBottom: size.fixed.regular },
  code: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  copy: { alignItems: 'flex-start', gap: 6 },
  codeButton: { borderWidth: 1.5, borderColor: colors.quarla.functional.black_450 },
  hint: { opacity: 0.6 },
});
