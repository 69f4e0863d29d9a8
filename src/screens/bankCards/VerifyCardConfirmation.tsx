/*
 * Tells the member that the card is verified and shows that card marked as such. VerifyCard and
 * VerifyCardEnterAmount both come here through replacePages, with the card in the route params.
 * Nothing is fetched or read from the store, so arriving here is itself the proof of success.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { HeaderIcon } from '@/components/cards/HeaderIcon';
import { VerifyCardVerticalContent } from '@/components/cards/VerifyCardVerticalContent';
import { PageHeader } from '@/components/headers/PageHeader';
import { Page } from '@/components/page/Page';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { size } from '@/theme/size';
import { CardMark } from './CardMark';
import { cardPictures } from './pictures';

export function VerifyCardConfirmation() {
  const navigation = useNavigation();
  // This can be the record from before the successful try, with its old status. CardMark is
  // therefore told isVerified outright and the card isn't asked.
  const { bankCard } = useRoute<'VerifyCardConfirmation'>().params;

  // The header gets no isGoBack here, unlike on the other verification pages; the button below is
  // the way on.
  return (
    <Page>
      <PageHeader hideWallet hasDrawer={false} hasFiveDollar={false} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <VerifyCardVerticalContent
          headerElement={<HeaderIcon thumbnail={cardPictures.verified} size={152} />}
          title="Your new card has been successfully verified!"
          description=" The bank hold will fall off your account within 1-3 business days, depending on your bank."
        />
        <CardMark isVerified bankCard={bankCard} />
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <Button theme="primary2" title="Let's earn" onPress={() => navigation.goBack()} />
      </SafeAreaView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: size.fixed.regular, gap: size.fixed.regular },
  footer: { padding: size.fixed.regular },
});
