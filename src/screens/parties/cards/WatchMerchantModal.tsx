import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { FadingModal } from '@/components/modals/FadingModal';
import { useInsets } from '@/components/modals/insets';
import { Text } from '@/components/primitives/Text';
import { useWatchedMerchants } from '@/hooks/merchants/useWatchedMerchants';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_130, black_200, red, white } = colors.quarla.functional;

export interface WatchMerchantModalProps {
  visible: boolean;
  close: () => void;
  /** The member follows the merchant, and is asked whether to end it. Else they have just begun to. */
  watching: boolean;
  merchantId: string;
  merchantName?: string | null;
  merchantLogo?: string | null;
}

/** Follows a change of whom the member follows, or comes before one. It wants an answer: only its buttons close it. */
export function WatchMerchantModal({
  visible,
  close,
  watching,
  merchantId,
  merchantName,
  merchantLogo,
}: WatchMerchantModalProps) {
  const navigation = useNavigation();
  const { updateWatchedMerchants, loading } = useWatchedMerchants();
  const who = merchantName || 'this merchant';
  const title = watching ? `Unfollow ${who}` : `You’re following ${who}`;

  function unfollow() {
    const merchant = { merchantId, name: merchantName ?? '', logoUrl: merchantLogo };
    void updateWatchedMerchants(merchant, 'DELETE');
    close();
  }

  function seeMerchants() {
    close();
    navigation.navigate('WatchedMerchantsList');
  }

  return (
    <FadingModal visible={visible} hasClose style={styles.backdrop} aria-label={title}>
      <Panel>
        {!!merchantLogo && <Avatar uri={merchantLogo} size={60} />}
        <Text center accessibilityRole="header" style={typo.h7}>
          {title}
        </Text>
        <Text center textColor={colors.secondaryText} style={typo.cardBody1}>
          {watching
            ? 'Are you sure you want to unfollow this merchant?'
            : 'We’ll keep you informed about parties, promos, and other important events about this merchant.'}
        </Text>
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="dynamic"
          backgroundColor={watching ? red : black_130}
          loading={loading}
          buttonText={watching ? 'Unfollow' : 'View merchants'}
          onPress={watching ? unfollow : seeMerchants}
        />
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="light-no-border"
          textColor={black_200}
          disabled={loading}
          buttonText="Dismiss"
          onPress={close}
        />
      </Panel>
    </FadingModal>
  );
}

function Panel({ children }: { children: React.ReactNode }) {
  const { height } = useWindowDimensions();
  const { bottom } = useInsets();
  return (
    <View
      style={[
        styles.panel,
        // Higher on a phone so small that the texts need it.
        { minHeight: 0.4 * height, paddingBottom: Math.max(size.fixed.medium, bottom) },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { justifyContent: 'flex-end' },
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    gap: size.fixed.extraSmall,
    padding: size.fixed.medium,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    backgroundColor: white,
  },
});
