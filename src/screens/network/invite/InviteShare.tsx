import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonSize, CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { icons } from '@/components/icons/icons';
import { useReferralLink } from '@/hooks/network/referralLink';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { QRCodeModal } from './QRCodeModal';
import { useShareLink } from './useShareLink';

/** The two ways of handing the link on. A seat without one has nothing to share yet. */
export function InviteShare() {
  const link = useReferralLink();
  const { shareLink, isSharing } = useShareLink(link);
  const [isCodeOpen, setIsCodeOpen] = useState(false);
  return (
    <View style={styles.row}>
      <View style={styles.share}>
        <RoundedButton
          theme="multi2"
          presentation="gradient-horizontal"
          size="button1"
          isFullWidth
          buttonText="Share my link"
          disabled={!link}
          loading={isSharing}
          onPress={() => void shareLink()}
        />
      </View>
      <CircleButton
        size={ButtonSize.xl}
        backgroundColor={colors.quarla.functional.black_450}
        accessibilityLabel="Show QR code"
        disabled={!link}
        onPress={() => setIsCodeOpen(true)}
      >
        <icons.navigation.QRCode />
      </CircleButton>
      {link ? (
        <QRCodeModal visible={isCodeOpen} close={() => setIsCodeOpen(false)} url={link.referralUrl} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  share: { flex: 1 },
});
