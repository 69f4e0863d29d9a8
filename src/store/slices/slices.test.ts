import type { PurchasePartyRecord } from '@/store/records/parties';
import { getReferenceStoreByKey, ReferenceStoreKey } from '../referenceStore';
import { after, type Case, check } from './after.testing';
import { createAlert, dismissAlert } from './alerts';
import { setCampaignsWithAccessLevel } from './campaigns';
import { setLiveChallengeIds } from './challenges';
import { removeOffer, storeOffer, updateTransactionCategory } from './limitsAndStats';
import { setCurrentPartyData, setInitialPartyData } from './party';
import { setActionUserSpendPower, setActionUserSpendPowerLoading } from './spendPower';
import { resetValidationErrors, setValidationErrorShown } from './validationErrors';

const transaction = { category: 'TRANSACTION', order: 1, transaction: null };
const offer = { offer: { values: [] } };
const place = { name: 'Canada', cca2: 'CA' };

test.each<Case>([
  [
    'dismissing a replaced alert leaves the new one',
    [{ type: 'ADD_ALERT', id: 'old' }, { type: 'ADD_ALERT', id: 'new', message: 'Hi' }, dismissAlert('old')],
    (s) => s.alerts.alert,
    { id: 'new', message: 'Hi' },
  ],
  [
    'a tooltip that nobody named before',
    [{ type: 'SET_INTRO_TOOLTIP', another: true }],
    (s) => s.introTooltip,
    {
      paymentAmountInputVariable: false,
      paymentAmountInputFixed: false,
      paymentSelectDynamicRate: false,
      another: true,
    },
  ],
  [
    'a validation error is noted once for each kind of transaction',
    [
      setValidationErrorShown('DEPOSIT', 'A'),
      setValidationErrorShown('DEPOSIT', 'A'),
      setValidationErrorShown('DEPOSIT', 'B'),
      setValidationErrorShown('GIFT_CARD', 'A'),
      setValidationErrorShown('GIFT_CARD', null),
    ],
    ({ validationErrors: { validationErrorsShown } }) => [
      validationErrorsShown.DEPOSIT,
      validationErrorsShown.GIFT_CARD,
    ],
    [['A', 'B'], ['A']],
  ],
  [
    'noted validation errors are forgotten',
    [setValidationErrorShown('DEPOSIT', 'A'), resetValidationErrors()],
    (s) => s.validationErrors,
    after().validationErrors,
  ],
  [
    'a social profile grows by merges and keeps its blocked users',
    [
      { type: 'SET_SOCIAL_USER', user: { userId: 'u1', bio: 'old' }, blockedUsers: [{ userId: 'u2' }] },
      { type: 'SET_SOCIAL_USER', user: { bio: 'new' } },
    ],
    ({ socialNetwork }) => [socialNetwork.user, socialNetwork.blockedUserIds],
    [{ userId: 'u1', bio: 'new' }, ['u2']],
  ],
  [
    'an empty list unblocks everybody',
    [
      { type: 'SET_SOCIAL_USER', user: {}, blockedUsers: [{ userId: 'u2' }] },
      { type: 'SET_SOCIAL_USER', user: {}, blockedUsers: [] },
    ],
    (s) => s.socialNetwork.blockedUserIds,
    [],
  ],
  [
    'the first live challenge is the top one',
    [setLiveChallengeIds(['a', 'b', 'c'])],
    ({ challenges }) => [challenges.topChallengeId, challenges.sortedLiveUserChallenges],
    ['a', ['b', 'c']],
  ],
  [
    'no live challenge',
    [setLiveChallengeIds(['a', 'b']), setLiveChallengeIds([])],
    ({ challenges }) => [challenges.topChallengeId, challenges.sortedLiveUserChallenges],
    ['', []],
  ],
  [
    'the later of two campaigns of one name counts, and a load replaces the last one',
    [
      setCampaignsWithAccessLevel([{ campaign_name: 'OLD' }]),
      setCampaignsWithAccessLevel([
        { campaign_name: 'PARTIES', current_phase: 'ALPHA' },
        { campaign_name: 'PARTIES', current_phase: 'BETA' },
      ]),
    ],
    (s) => s.campaigns.campaigns,
    { PARTIES: { campaign_name: 'PARTIES', current_phase: 'BETA' } },
  ],
  [
    'an address keeps its look-up mark until an action names it',
    [
      { type: 'SET_ADDRESS_DEFAULT_DETAILS', country: place, city: 'Toronto', addressAutoCompleted: true },
      { type: 'SET_COUNTRY', country: place },
    ],
    (s) => s.newAddress.addressAutoCompleted,
    true,
  ],
  [
    'a picked address empties the lines it lacks',
    [
      { type: 'SET_STREET_ADDRESS_LINE_2', streetAddressLine2: 'Flat 2' },
      { type: 'SET_ADDRESS_DEFAULT_DETAILS', country: { ...place, code: 1 } as never, city: 'Toronto' },
    ],
    ({ newAddress }) => [newAddress.streetAddressLine2, newAddress.city, newAddress.country],
    [null, 'Toronto', place],
  ],
  [
    'limits of one category replace that category alone',
    [storeOffer(offer as never), updateTransactionCategory(transaction)],
    (s) => s.limitsAndStats.limitsAndStats,
    { offer, transaction },
  ],
  [
    'an offer that is not there can be removed',
    [updateTransactionCategory(transaction), removeOffer()],
    (s) => s.limitsAndStats.limitsAndStats,
    { transaction },
  ],
  [
    'spend power that loads again shows no old amount',
    [
      setActionUserSpendPower({ final_spend_power: 5 }, 'b1'),
      setActionUserSpendPower({ final_spend_power: 7 }, 'b2'),
      setActionUserSpendPowerLoading('b1'),
    ],
    (s) => s.spendPower.spendPower,
    { b1: { loading: true }, b2: { final_spend_power: 7, loading: false } },
  ],
  [
    'a failed rate request leaves no mark, so that the merchant is asked for again',
    [
      { type: 'SET_MERCHANTS_AND_OFFERS_RS_LOADED', ids: ['m1', 'm2', 'm3'], loaded: false },
      { type: 'SET_MERCHANTS_AND_OFFERS_RS_LOADED', ids: ['m1'], loaded: true },
      { type: 'SET_MERCHANTS_AND_OFFERS_RS_LOADED', ids: ['m2'], remove: true },
    ],
    (s) => s.merchants.merchantsAndOffersRSLoaded,
    { m1: true, m3: false },
  ],
  [
    'a position keeps nothing but its coordinates',
    [{ type: 'SET_LOCATION', location: { longitude: 1, latitude: 2, accuracy: 3 } as never }],
    (s) => s.merchants.location,
    { longitude: 1, latitude: 2 },
  ],
  [
    'a gift card leaves its list, also from the first place',
    [
      { type: 'SET_GIFT_CARDS', userActiveGiftCards: [{ giftCardId: 'g1' }, { giftCardId: 'g2' }] },
      { type: 'UPDATE_GIFT_CARD', giftCardId: 'g1' },
      { type: 'UPDATE_GIFT_CARD', giftCardId: 'unknown' },
    ],
    (s) => s.giftCard,
    { ...after().giftCard, userActiveGiftCards: [{ giftCardId: 'g2' }] },
  ],
  [
    'a check without a token clears the last one',
    [{ type: 'SET_PINAUTH_TOKEN', pinAuthToken: 't' }, { type: 'SET_PINAUTH_TOKEN' }],
    (s) => s.pay.pinAuthToken,
    undefined,
  ],
  [
    'the two network lists choose their statistic alone',
    [{ type: 'SET_NETWORK_FULL_STATE_VIEW', invitesStateView: 'referrerName' }],
    ({ network }) => [network.full.stateView, network.invites.stateView],
    ['referrerName', 'inviteCount'],
  ],
  [
    'new party lists leave the party being viewed',
    [
      setCurrentPartyData({ exclusive_rate_id: 'p1' } as PurchasePartyRecord),
      setInitialPartyData([], [], [], [], [], [], [], null),
    ],
    (s) => s.party.currentPartyData,
    { exclusive_rate_id: 'p1' },
  ],
  [
    'a closed resolution centre has been seen',
    [{ type: 'SET_SHOW_RESOLUTION_CENTER', showResolutionCenter: false }],
    (s) => s.accountResolutionCenter.accountResolutionCenterSeen,
    true,
  ],
])('%s', check);

test('campaigns that are no list fail where the sender can catch it', () => {
  expect(() => after(setCampaignsWithAccessLevel({ error: 'No' } as never))).toThrow();
});

test('an alert enters the store without its functions, which wait under its id', () => {
  const pressed: string[] = [];
  const action = createAlert({
    message: 'Hi',
    onDismiss: (byUser) => pressed.push(`closed ${byUser}`),
    buttons: ['Yes', 'No'].map((text) => ({ text, onPress: () => pressed.push(text) })),
  });
  expect(after(action).alerts.alert).toEqual({
    id: action.id,
    message: 'Hi',
    buttons: [{ text: 'Yes' }, { text: 'No' }],
  });
  const functions = getReferenceStoreByKey(ReferenceStoreKey.ALERTS)[action.id];
  functions?.buttons.No?.onPress?.();
  functions?.onDismiss?.(true);
  expect(pressed).toEqual(['No', 'closed true']);
  expect(createAlert({ message: 'Hi' }).id).not.toBe(action.id);
});
