import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { removePages } from '@/hooks/app/closePages';
import { useIsFocused, useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useAccountResolutionActions } from '@/hooks/verification/useAccountResolutionActions';
import { setDismissAccountResolutionCenter } from '@/hooks/verification/useDismissResolutionCenter';
import { isResolutionCenterDue } from '@/hooks/verification/useShouldShowAccountResolutionCenter';
import { NavigationService } from '@/navigation/NavigationService';
import { owesDocuments } from '@/store/records/member';
import { type RootState, store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { createThrottle } from '@/utils/throttle';
import { AccountResolutionItem } from './AccountResolutionItem';

export interface AccountResolutionCenterParams {
  /** The member asked for the list. Otherwise it shows only when the app may bring it up by itself. */
  displayResolutionCenter?: boolean;
}

/** For all items together: two quick presses open one page. What the list opens by itself is no press. */
const once = createThrottle(1500);

/** Everything that the member should see to, each with the way to settle it. */
export function AccountResolutionCenter() {
  const navigation = useNavigation();
  const { displayResolutionCenter = false } = useRoute<'AccountResolutionCenter'>().params ?? {};
  const { isLoading } = useAccountResolutionActions();
  const items = useSelector((state: RootState) => state.accountResolutionCenter.resolutionActionItems);
  const isFocused = useIsFocused();
  const [isShown, setIsShown] = useState(false);

  function leave() {
    if (navigation.isFocused()) navigation.goBack();
  }

  /** Once for each opening, and only with a list that was just built: a single thing needs no list. */
  const begin = useEffectEvent(() => {
    const state = store.getState();
    const { resolutionActionItems: current } = state.accountResolutionCenter;
    const [first, second] = current;
    if (first && !second) {
      // The page takes this one's place, so that going back from it ends where the member was before.
      removePages(navigation, ['AccountResolutionCenter']);
      first.onPress?.();
    } else if (first && (displayResolutionCenter || isResolutionCenterDue(state))) setIsShown(true);
    else {
      leave();
      // That page tells whom to ask where nobody has said which documents are missing.
      if (displayResolutionCenter && owesDocuments(state.user.user))
        void NavigationService.navigate('ReviewAndVerifications');
    }
  });
  useEffect(() => {
    if (!isLoading && !isShown && isFocused) begin();
  }, [isLoading, isShown, isFocused]);

  /** The member comes back from settling the last thing. */
  const finish = useEffectEvent(() => {
    if (store.getState().accountResolutionCenter.resolutionActionItems.length === 0) leave();
  });
  useEffect(() => {
    if (isShown && isFocused && items.length === 0) finish();
  }, [isShown, isFocused, items]);

  function putAside() {
    setDismissAccountResolutionCenter(true);
    leave();
  }

  return (
    <PlainPage alignment="center" title="Needs Attention" titleStyle={styles.title} accessoryLeft={<View />}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Loader loading={!isShown}>
          {items.map((item) => (
            <AccountResolutionItem key={item.name} {...item} onPress={() => once(() => item.onPress?.())} />
          ))}
        </Loader>
      </ScrollView>
      <PageFooter hasGradient>
        <Button title="Not now" theme="gray_on_white" textStyle={styles.notNow} onPress={putAside} />
      </PageFooter>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  title: { ...typo.p4, color: colors.black_100 },
  content: { flexGrow: 1, gap: size.fixed.large, padding: size.fixed.regular },
  notNow: { ...typo.b2, color: colors.black_200 },
});
