import { useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showAlert } from '@/api/alerts';
import { graphql } from '@/api/graphql/graphql';
import { currentSession } from '@/api/sessionState';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { SocialFormEntry } from '@/components/inputs/SocialFormEntry';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Loader } from '@/components/panels/Loader';
import { PaymentMethodType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { UnconfirmedError } from '@/errors';
import { useConfirmationPrompt, useNavigation, useRoute } from '@/hooks';
import { expiryOf, getPaymentMethodIconFromPaymentMethod } from '@/hooks/funding/methodTitles';
import { useCancelScheduledEvents } from '@/hooks/funding/useCancelScheduledEvents';
import { useOwnSource } from '@/hooks/funding/useOwnSource';
import type { PaymentMethod } from '@/store/records/funding';
import { size } from '@/theme/size';
import { getRemoveConfirmMessage } from '@/utils/transferHelpers';
import { CategoryPreference } from './CategoryPreference';
import { ConfirmRemoveFundingSource } from './ConfirmRemoveFundingSource';
import { fundingSourceId, sourceAddress } from './sourceDetails';
import { useRemoveSource } from './useRemoveSource';

const GET_SCHEDULED_EVENTS = graphql(`
  query GetScheduledEvents($fundingSourceId: UUID!, $type: String!) {
    getScheduledEvents(input: { fundingSourceId: $fundingSourceId, type: $type }) {
      scheduledEventId
    }
  }
`);

const { BANK_ACCOUNT, BANK_CARD, APPLE_PAY, GOOGLE_PAY } = PaymentMethodType;

/** One of the member's funding sources: what it is called, what belongs to it, and its removal. */
export function DisplayPaymentMethodDetails() {
  const source = useOwnSource(useRoute<'DisplayPaymentMethodDetails'>().params);
  return source ? <Details source={source} /> : <PageSafeArea style={plainPage.page} />;
}

function Details({ source }: { source: PaymentMethod }) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { askConfirmationPrompt } = useConfirmationPrompt();
  const { removeSource, isRemoving } = useRemoveSource();
  const { cancelScheduledEventsByFundingSourceId } = useCancelScheduledEvents();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [isSheetBusy, setIsSheetBusy] = useState(false);
  const { id, payment_method_type: type = BANK_CARD, title } = source;
  const fundingId = fundingSourceId(source);

  // Something may have been scheduled since the last look.
  const { data, loading: isAsking } = useQuery(GET_SCHEDULED_EVENTS, {
    variables: { fundingSourceId: fundingId ?? '', type },
    skip: !fundingId,
    fetchPolicy: 'network-only',
  });
  // Nobody knows of none unless the server has said so.
  const mayBeScheduled = !!fundingId && data?.getScheduledEvents?.length !== 0;

  async function removeAndLeave() {
    await removeSource(source);
    if (navigation.isFocused()) navigation.goBack();
  }

  async function removeWithEvents() {
    const session = currentSession();
    setIsSheetBusy(true);
    try {
      await cancelScheduledEventsByFundingSourceId(fundingId ?? '', type);
      await removeAndLeave();
    } catch (error) {
      // Nothing is removed while payments from it may still come. Of a lost answer the member has been told.
      if (session === currentSession() && !(error instanceof UnconfirmedError)) {
        showAlert({
          level: ZeltoNotificationLevel.DANGER,
          title: 'Failed removing scheduled transactions',
        });
      }
    }
    setIsSheetOpen(false);
    setIsSheetBusy(false);
  }

  function askToRemove() {
    if (mayBeScheduled) return setIsSheetOpen(true);
    const question = getRemoveConfirmMessage(source);
    if (!question) return;
    askConfirmationPrompt({
      title: 'Are you sure?',
      description: question.message,
      denyButtonText: 'Cancel',
      denyButtonType: 'cancel',
      acceptButtonText: question.confirmButton,
      acceptButtonType: 'destructive',
      onAccept: () => void removeAndLeave(),
      cancelable: false,
    });
  }

  const isBank = type === BANK_ACCOUNT;
  const address = isBank ? source.address : source.userAddressByBillingAddressId;
  const lines = sourceAddress(address);
  const reference = { id, payment_method_type: type };

  const chooseAddress = () =>
    navigation.navigate('SelectAddress', {
      addressDetails: { ...address, type: isBank ? 'BANK_ACCOUNT' : 'BILLING' },
      paymentDetails: { ...source, address },
      // The new one shows by itself; this says that the choice leads back here.
      onUpdateAddress: () => {},
    });

  return (
    <PageSafeArea style={plainPage.page}>
      <NavBarTop
        alignment="center"
        buttonAction={{
          title: 'Remove',
          theme: 'orange_text',
          size: 'medium',
          disabled: isRemoving || isAsking,
          onPress: askToRemove,
        }}
      />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + size.fixed.large }]}>
        <Thumbnail
          size={60}
          uri={getPaymentMethodIconFromPaymentMethod(source)}
          containerStyle={styles.picture}
        />
        {isRemoving ? (
          <Loader style={styles.loader} />
        ) : (
          <View>
            <SocialFormEntry fieldHeader="Name" value={title} touchable={false} />
            {(isBank || type === BANK_CARD) && (
              <SocialFormEntry
                fieldHeader="Nickname"
                value={source.nickname || '-'}
                onPress={() => navigation.navigate('UpdatePaymentMethodNickname', reference)}
              />
            )}
            {type === BANK_CARD && (
              <SocialFormEntry fieldHeader="Expires" value={expiryOf(source)} touchable={false} />
            )}
            {type !== APPLE_PAY && type !== GOOGLE_PAY && (
              <SocialFormEntry
                fieldHeader="Address"
                value={lines.join('\n')}
                numberOfLines={lines.length}
                onPress={chooseAddress}
              />
            )}
            {type === BANK_CARD && source.payment_method_sub_type === 'CREDIT' && (
              <CategoryPreference
                cardId={id ?? ''}
                onPress={() => navigation.navigate('ChoosePreferredCategory', reference)}
              />
            )}
          </View>
        )}
      </ScrollView>
      <ConfirmRemoveFundingSource
        isModalOpen={isSheetOpen}
        onClose={() => setIsSheetOpen(false)}
        account={title}
        loading={isSheetBusy}
        onRemoveWithScheduledEvents={() => void removeWithEvents()}
      />
    </PageSafeArea>
  );
}

const styles = StyleSheet.create({
  content: { padding: size.fixed.regular },
  picture: { alignSelf: 'center', marginBottom: size.fixed.regular },
  loader: { height: 180 },
});
