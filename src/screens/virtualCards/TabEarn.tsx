import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { MainButton } from '@/components/buttons/MainButton';
import { PaymentCard } from '@/components/cards/PaymentCard';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { NotLoaded } from '@/components/lists/NotLoaded';
import {
  type CardLinkedOffer,
  createCardTransactionTypeMapper,
} from '@/components/merchants/merchantPageTexts';
import { Figure } from '@/components/notKnown/NotKnown';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { TransactionType } from '@/constants/appEnums';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useOnReturn } from '@/hooks/app/useOnReturn';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { checkUserStatus } from '@/hooks/session/useUser';
import { cardRatesOf } from '@/hooks/virtualCards/cardOffer';
import { useCardGate } from '@/hooks/virtualCards/useCardGate';
import { useVirtualCards } from '@/hooks/virtualCards/useVirtualCards';
import type { VirtualCardView } from '@/store/records/virtualCards';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { VirtualCardBankNoticeFooter } from './VirtualCardBankNoticeFooter';

export interface TabEarnParams {
  /** The merchant of the page that led here, and what a one-time card earns there. */
  cloDetails?: {
    isCLO?: boolean;
    merchantId?: string | null;
    merchantName?: string | null;
    merchantLogo?: string | null;
    cloRate?: number;
    cardLinkedOffers?: CardLinkedOffer | null;
    activeClo?: boolean;
  };
}

/** What a one-time card earns at one merchant, and the way to it. */
export function TabEarn() {
  const navigation = useNavigation();
  const { cloDetails = {} } = useRoute<'TabEarn'>().params ?? {};
  const { merchantId, merchantName, cloRate, cardLinkedOffers: offer, activeClo } = cloDetails;
  const merchant = useSelector(({ virtualCards }: RootState) =>
    virtualCards.virtualCardOffers.find((each) => each.merchantId === merchantId),
  );
  const pages = useVirtualCards();
  const openPurchase = useCardGate();
  const [isOpening, openAlone] = useOneAtATime();
  const [card, setCard] = useState<VirtualCardView | null>();
  const [spent, setSpent] = useState<number>();
  const name = merchantName ?? merchant?.name ?? 'this store';

  async function load(): Promise<void> {
    const [merchants, active] = await Promise.all([
      pages.getVirtualCardMerchants(),
      pages.getActiveVirtualCard(),
    ]);
    setCard((held) => (merchants && active) || held || null);
    if (!offer?.cardLinkedOfferId || !offer.capType) return;
    const { cardLinkedOfferId: id, capType } = offer;
    // The failure has been reported, and what is held stays.
    const counted = await pages.getTotalUserCardLinkedOfferPurchaseAmount(id, capType).catch(() => undefined);
    if (counted) setSpent(counted.spent);
  }
  useOnReturn(load);

  const own = card?.isActive && card.merchant?.name === merchant?.name ? card : undefined;
  const texts = createCardTransactionTypeMapper(
    TransactionType.CARD_LINKED_OFFER,
    name,
    undefined,
    !!own,
    card !== undefined,
  );
  const rate = cloRate ?? (merchant && cardRatesOf(merchant, spent).best);

  async function open(): Promise<void> {
    if (own) await checkUserStatus(() => pages.goToVirtualCardDetail(own, { cloDetails }));
    else if (merchant) await openPurchase(merchant);
    else pages.navigateToMaintenance(cloDetails);
  }

  return (
    <PlainPage title={name} alignment="center" hasHelp>
      {card === null ? (
        <NotLoaded onRetry={() => void load()} />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <PaymentCard
            title={name}
            lastDigits={own?.virtualCard?.last4}
            stateText={own ? undefined : 'New'}
          />
          <View style={styles.texts}>
            {rate !== undefined ? (
              <Text accessibilityRole="header" style={typo.h5}>{`Earn up to ${rate}%`}</Text>
            ) : (
              card === undefined && <Figure width={180} style={typo.h5} text={undefined} />
            )}
            <Text style={typo.cardBody1}>
              <Text style={typo.title5}>{texts?.bodyText1}</Text>
              {texts?.bodyText2}
            </Text>
          </View>
          <MenuButtonItem
            hasIcon
            icon="info"
            title="How it works"
            onPress={() =>
              navigation.navigate('CloHowItWorks', {
                merchantName: name,
                cardLinkedOffers: offer,
                // How much of it is left cannot be told before.
                activeClo: activeClo && spent !== undefined,
                cloRate: rate,
                cloTotalUserSpent: spent,
              })
            }
          />
        </ScrollView>
      )}
      <PageFooter containerStyle={styles.footer}>
        <MainButton
          theme="multi2"
          buttonText={texts?.actionButtonText}
          loading={card === undefined || isOpening}
          disabled={!card}
          onPress={() => void openAlone(open)}
        />
        <VirtualCardBankNoticeFooter />
      </PageFooter>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  texts: { gap: size.fixed.extraSmall },
  footer: { gap: size.fixed.small },
});
