/*
 * Explains the backup card in one of two wordings and leads on to the card list. The route param
 * backupAuthCharge picks the wording and also decides whether the Learn more link is there. That
 * link sets isSheetOpen, which shows the bottom sheet with the questions and answers. The sheet's
 * own onClose and the button inside it both clear the flag through closeSheet.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/primitives/Text';
import { Note } from '@/components/widgets/Note';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { cardPictures } from './pictures';
import { VerifyBackupPaymentMethodHeader } from './VerifyBackupPaymentMethodHeader';
import { VerifyBackupPaymentMethodModal } from './VerifyBackupPaymentMethodModal';

export interface BackupPaymentParams {
  /** Without a verified card this member cannot pay with the bank. */
  backupAuthCharge?: boolean;
}

/**
 * Both sets carry the same three keys, because the page destructures whichever one it picks
 * without asking which it got. A key added to one is needed in the other too.
 */
const texts = {
  needed: {
    description: 'To pay with your bank, please add a verified backup bank card.',
    noteTitle: 'Why do I need a backup payment method?',
    note: 'A bank transfer can take a few days to clear. Until that time, we place a temporary hold on a verified bank card for the total amount of your purchase. ',
  },
  asked: {
    description: 'Each time you pay with your bank, you’re asked to select a backup payment.',
    noteTitle: 'What’s my backup payment method?',
    note: 'In some cases, your bank transfer might not clear. In this case, Zelto will charge a verified bank card instead.',
  },
};

/** Explains why a bank payment needs a card behind it. */
export function VerifyBackupPaymentMethod() {
  const navigation = useNavigation();
  // A page opened without params has undefined here, and destructuring that would throw; the empty
  // object prevents it. The flag then falls back to false, so the page shows texts.asked and no
  // Learn more link.
  const { backupAuthCharge = false } = useRoute<'VerifyBackupPaymentMethod'>().params ?? {};
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { description, noteTitle, note } = backupAuthCharge ? texts.needed : texts.asked;
  // Serves both ways out of the sheet, so the flag can't stay true after one of them and keep the
  // link from opening it again.
  const closeSheet = () => setIsSheetOpen(false);

  // The footer is a sibling of the ScrollView and not its child, so Continue stays in place while
  // the text scrolls. The sheet stays in the tree and is told through isVisible when to show.
  return (
    <Page>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <VerifyBackupPaymentMethodHeader
          labelTitle="1% BONUS"
          labelTheme="blue"
          title="Backup payment method."
          description={description}
        />
        <Note theme="blue" containerStyle={styles.note}>
          <Image aria-hidden source={cardPictures.chat} style={styles.picture} />
          <Text style={typo.title4}>{noteTitle}</Text>
          <Text style={typo.p3}>{note}</Text>
          {backupAuthCharge && (
            <Text role="button" onPress={() => setIsSheetOpen(true)} style={styles.more}>
              Learn more
            </Text>
          )}
        </Note>
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <Button
          theme="primary3"
          title="Continue"
          onPress={() => navigation.navigate('VerifyBackupPaymentMethodCardList')}
        />
      </SafeAreaView>
      <BottomSheet aria-label="Learn more" isVisible={isSheetOpen} onClose={closeSheet}>
        <VerifyBackupPaymentMethodModal close={closeSheet} />
      </BottomSheet>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: size.fixed.large },
  note: { gap: size.fixed.extraSmall, margin: size.fixed.regular, borderRadius: 6 },
  picture: { width: 43, height: 43 },
  more: { ...typo.p3Bold, textDecorationLine: 'underline' },
  footer: { padding: size.fixed.regular },
});
