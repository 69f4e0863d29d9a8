/*
 * Draws the bar above a network list: a title with its count, and a drop-down that names the
 * chosen statistic. Whether the sheet is open is kept in the store, so a press on a row of the
 * list can open it as well. A choice in the sheet goes out with the action type that useStatView
 * picked for the active tab, and the label here follows the stateView that comes back from the
 * store.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ListItem } from '@/components/lists/ListItem';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { DropDown } from '@/components/widgets/DropDown';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatNumber } from '@/utils/numbers';
import { networkScreenConstants } from './networkScreenConstants';
import { useStatView } from './useStatView';

interface NetworkFilterbarProps {
  title?: string;
  /** Missing while it is not known. */
  invites?: number;
}

/** How many there are, and the choice of what the rows say. */
export function NetworkFilterbar({ title = 'Users', invites }: NetworkFilterbarProps) {
  const dispatch = useDispatch();
  const { stateView, list, actionType } = useStatView();
  const isVisible = useSelector(({ network }: RootState) => network.isFilterModalVisible);
  const setVisible = (isFilterModalVisible: boolean) =>
    dispatch({ type: 'SET_NETWORK_MODAL_VISIBLE', isFilterModalVisible });
  // A notification can take the page away with the sheet open. The next visit starts without it.
  useEffect(() => () => void setVisible(false), []);
  // The count is compared with undefined and not tested for truth, so a count of 0 still appears
  // after the colon; only an unknown one leaves the bare title.
  return (
    <View style={styles.bar}>
      <Text style={typo.title4}>{invites === undefined ? title : `${title}: ${formatNumber(invites)}`}</Text>
      <DropDown
        title={list[stateView]}
        iconRight={{ type: 'Feather', name: 'chevron-down' }}
        onPress={() => setVisible(true)}
      />
      <NetworkModal
        list={list}
        active={stateView}
        state={isVisible}
        setState={setVisible}
        actionType={actionType}
      />
    </View>
  );
}

interface NetworkModalProps {
  /**
   * From the key that is dispatched to the label that is read; the order of the entries is the
   * order of the options.
   */
  list: Record<string, string>;
  active: string;
  state: boolean;
  setState: (isVisible: boolean) => void;
  actionType: ReturnType<typeof useStatView>['actionType'];
}

function NetworkModal({ list, active, state, setState, actionType }: NetworkModalProps) {
  const dispatch = useDispatch();
  const close = () => setState(false);
  // The key travels as invitesStateView under either action type, for the full network too.
  // Choosing the option that is already on dispatches it again and closes the sheet like any other
  // choice.
  const choose = (invitesStateView: string) => {
    dispatch({ type: actionType, invitesStateView });
    close();
  };
  // The chosen option is marked twice from the same comparison of keys: aria-checked tells a
  // screen reader, isActive changes the look.
  return (
    <BottomSheet aria-label="Stat view" isVisible={state} onClose={close}>
      <ListItem title="Stat view" titleIsBold titleIsCenter />
      <View role="radiogroup">
        {Object.entries(list).map(([key, label]) => (
          <Touchable
            key={key}
            accessibilityRole="radio"
            aria-checked={key === active}
            onPress={() => choose(key)}
          >
            <ListItem title={label} titleIsCenter isActive={key === active} />
          </Touchable>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    paddingHorizontal: networkScreenConstants.contentHorizontalPadding,
    paddingVertical: size.fixed.small,
  },
});
