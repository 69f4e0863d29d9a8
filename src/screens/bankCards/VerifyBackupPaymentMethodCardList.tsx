/*
 * Lists the cards that can back a bank payment, offers to add another and leads on to the summary.
 * The value hasAchBackup from the known sources decides both the heading and whether Continue is
 * there. Adding a card opens CardNumber with isBackupPayment set, while goOn clears up the pages
 * behind before it opens the summary.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { Divider } from '@/components/dividers/Divider';
import { Page } from '@/components/page/Page';
import { closePages } from '@/hooks/app/closePages';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useKnownSources } from '@/store/known';
import { size } from '@/theme/size';
import { MoveMoneyListItemAdd } from './MoveMoneyListItemAdd';
import { cardPictures } from './pictures';
import { VerifyBackupPaymentMethodHeader } from './VerifyBackupPaymentMethodHeader';
import { VerifyCardVerticalList } from './VerifyCardVerticalList';

/**
 * Each entry is spread into the header as props, so its keys have to be prop names of
 * VerifyBackupPaymentMethodHeader.
 */
const texts = {
  some: {
    title: 'Available backup bank cards.',
    description: 'You can use any verified bank card as your backup payment method or verify more.  ',
  },
  none: {
    title: 'Add a bank card.',
    description: 'Please add at least one bank card to use as a backup payment method.',
  },
};

/** The cards that can stand behind a bank payment. */
export function VerifyBackupPaymentMethodCardList() {
  const navigation = useNavigation();
  // Three cases matter below. True gives the 'some' heading with Continue, false gives 'none'
  // without it, and undefined gives 'some' without it, so a member isn't told to add a first card
  // before the answer is known.
  const hasAchBackup = useKnownSources((sources) => sources.hasAchBackup);

  // Names this page and the explanation before it to closePages, then opens the summary. The
  // summary's main button is a plain goBack, so what lies beneath it in the stack decides where
  // the member lands.
  function goOn() {
    closePages(navigation, ['VerifyBackupPaymentMethod', 'VerifyBackupPaymentMethodCardList']);
    navigation.navigate('VerifyBackupPaymentMethodSummery');
  }

  return (
    <Page>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <VerifyBackupPaymentMethodHeader
          {...texts[hasAchBackup === false ? 'none' : 'some']}
          labelTitle="1% BONUS"
          labelTheme="blue"
        />
        <View style={styles.cards}>
          <MoveMoneyListItemAdd
            leftThumbnail={cardPictures.addCard}
            leftThumbnailStyle={styles.picture}
            title="Add Debit / Credit Card"
            subTitle="Add bank card as your backup"
            onPress={() => navigation.navigate('CardNumber', { isBackupPayment: true })}
          />
          <Divider />
          <VerifyCardVerticalList showLimit={false} />
        </View>
      </ScrollView>
      {hasAchBackup && (
        <SafeAreaView edges={['bottom']} style={styles.footer}>
          <Button theme="primary3" title="Continue" onPress={goOn} />
        </SafeAreaView>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: size.fixed.large },
  cards: { padding: size.fixed.regular },
  picture: { width: 33, height: 25 },
  footer: { padding: size.fixed.regular },
});
