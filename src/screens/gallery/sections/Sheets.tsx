/*
 * Shows a gallery section where each button opens one kind of sheet, modal or popup. One piece of
 * state holds the name of the overlay on show, so at most one of the named overlays is asked to be
 * visible at a time. The drawer stands apart: it has no place in that state and is shown through
 * its ref. Buttons write a name, overlays compare themselves with it, and their close handlers
 * clear it. The store and the loader provider wrap the whole section, because the alerts and the
 * button that starts the loader are rendered inside them.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { Alerts } from '@/components/alerts/Alerts';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { BottomModal } from '@/components/modals/BottomModal';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Dialog } from '@/components/modals/Dialog';
import { Modal } from '@/components/modals/Modal';
import { ModalPopup } from '@/components/modals/ModalPopup';
import { ZeltoDrawerModal, type ZeltoDrawerModalHandle } from '@/components/modals/ZeltoDrawerModal';
import { OverlayLoaderProvider, useLoader } from '@/components/overlays/OverlayLoaderProvider';
import { ModalArticle } from '@/components/panels/ModalArticle';
import { ModalNotice } from '@/components/panels/ModalNotice';
import { Card } from '@/components/primitives/Card';
import { Text } from '@/components/primitives/Text';
import { store } from '@/store/store';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Group } from '../Specimens';

/**
 * Filler for the two scrolling sheets. Repeats within this list would be harmless, as the rows are
 * keyed by index and not by word.
 */
const places = ['Groceries', 'Coffee', 'Fuel', 'Travel', 'Home', 'Books', 'Games', 'Gifts', 'Pets', 'Sport'];

export function Sheets() {
  // Null means that none of the named overlays is open. Setting another name closes the current
  // overlay and opens the next in the same render, so no separate closing step is needed.
  const [open, setOpen] = useState<string | null>(null);
  // The drawer is opened by a call and not by a prop. Pressing its button therefore leaves the
  // named state as it was, and the optional call does nothing while the ref is still empty.
  const drawer = useRef<ZeltoDrawerModalHandle>(null);
  // A sheet reports its closing again once it has gone: by then another one may be open.
  const close = (name: string) => () => setOpen((current) => (current === name ? null : current));
  // The one string serves as React key, button label and state value. It has to match the name
  // that an overlay below compares with, letter for letter; the state is a plain string, so the
  // type checker does not notice a mismatch and the button would simply open nothing.
  const opener = (name: string) => (
    <RoundedButton key={name} presentation="light" buttonText={name} onPress={() => setOpen(name)} />
  );

  // The alert in the short sheet shows why closing goes by name. "Swap sheets" sets the state from
  // 'Short sheet' to 'Bottom modal'; if the short sheet then reports its closing late, its handler
  // finds 'Bottom modal', returns it unchanged, and the new modal stays open. A handler that set
  // null regardless would shut it.
  return (
    <Provider store={store}>
      <OverlayLoaderProvider>
        <Alerts />
        <Group row title="From the bottom" note="Swipe down, or touch outside, to close">
          {['Short sheet', 'Long sheet', 'Full-height sheet', 'Bottom modal'].map(opener)}
          <RoundedButton presentation="light" buttonText="Drawer" onPress={() => drawer.current?.show()} />
        </Group>
        <Group row title="Over the page">
          {['Modal', 'Popup', 'Dialog', 'Notice', 'Article'].map(opener)}
        </Group>

        <BottomSheet
          aria-label="Who can see this?"
          isVisible={open === 'Short sheet'}
          onClose={close('Short sheet')}
        >
          <Sheet title="Who can see this?">
            <Text style={typo.p3}>Your payment will show the merchant and what you earned.</Text>
            <RoundedButton
              isFullWidth
              size="button1"
              presentation="heavy"
              buttonText="Raise an alert"
              onPress={() =>
                showAlert({
                  level: 'danger',
                  title: 'Above the sheet',
                  message: 'The sheet stays open beneath.',
                  buttons: [{ text: 'Swap sheets', onPress: () => setOpen('Bottom modal') }],
                })
              }
            />
          </Sheet>
        </BottomSheet>
        <BottomSheet
          aria-label="Sort by"
          isVisible={open === 'Long sheet'}
          onClose={close('Long sheet')}
          fixedHeader={<Text style={typo.h5}>Sort by</Text>}
          fixedFooter={
            <RoundedButton isFullWidth size="button1" buttonText="Done" onPress={close('Long sheet')} />
          }
        >
          <Places />
        </BottomSheet>
        <BottomSheet
          coverScreen
          aria-label="Everything"
          hasClose
          isVisible={open === 'Full-height sheet'}
          onClose={close('Full-height sheet')}
          fixedHeader={<Text style={typo.h5}>Everything</Text>}
        >
          <Places />
        </BottomSheet>
        <BottomModal
          aria-label="Add funds"
          visible={open === 'Bottom modal'}
          onBackgroundPress={close('Bottom modal')}
        >
          <Sheet title="Add funds">
            <Text style={typo.p3}>From a bank account or a card that you have linked.</Text>
            <LoadButton />
          </Sheet>
        </BottomModal>
        <ZeltoDrawerModal
          ref={drawer}
          aria-label="How to use this card"
          height={300}
          contentComponent={
            <View style={styles.drawer}>
              <Sheet title="How to use this card">
                <Text style={typo.p3}>Show the code at the till, or type it in online.</Text>
              </Sheet>
            </View>
          }
        />

        <Modal visible={open === 'Modal'} onBackgroundPress={close('Modal')}>
          <Card hasShadow={false} style={styles.notice}>
            <Sheet title="Royalties are paid monthly">
              <Text style={typo.p3}>The next payment arrives on the first.</Text>
            </Sheet>
          </Card>
        </Modal>
        <ModalPopup
          visible={open === 'Popup'}
          onCancel={close('Popup')}
          actions={[
            { title: 'Remove this card', style: 'danger', action: close('Popup') },
            { title: 'Make it my backup', style: 'success', action: close('Popup') },
          ]}
        />
        <Dialog visible={open === 'Dialog'} onClose={close('Dialog')}>
          <Sheet title="All set">
            <Text style={typo.p3}>Your card is ready to use.</Text>
          </Sheet>
        </Dialog>
        <ModalNotice
          visible={open === 'Notice'}
          close={close('Notice')}
          text="Once you see the code, the card counts as used."
        />
        <ModalArticle visible={open === 'Article'} close={close('Article')}>
          <Sheet title="Where your cashback comes from">
            <Text style={typo.p3}>Merchants pay us for new customers, and we share it with you.</Text>
          </Sheet>
        </ModalArticle>
      </OverlayLoaderProvider>
    </Provider>
  );
}

/** The loader covers an open sheet too, so that nothing in it is pressed twice. */
function LoadButton() {
  // The hook has to run in a component beneath OverlayLoaderProvider. Sheets renders that provider
  // itself, so it can't call the hook for this purpose in its own body, which is why the button is
  // a component of its own.
  const loader = useLoader();
  // The timeout keeps the loader it got at the press and is not cancelled on unmount, so the stop
  // follows 1.5 seconds later even if the sheet has closed meanwhile.
  const load = () => {
    loader?.startLoader();
    setTimeout(() => loader?.stopLoader(), 1500);
  };
  return <RoundedButton presentation="light" buttonText="Cover for a moment" onPress={load} />;
}

/**
 * Plain content with a title, used inside the different overlays; it opens and closes nothing
 * itself. The header role lets screen readers announce the title as a heading.
 */
function Sheet({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.sheet}>
      <Text accessibilityRole="header" style={typo.h5}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * Returns a bare array without a container, so the sheet around it lays the rows out directly.
 */
function Places() {
  // Ten words joined to themselves give twenty rows, enough to scroll. 'Groceries' lands at index
  // 0 and again at 10, so the word can't be the key. concat builds a new array and leaves the
  // shared list alone.
  return places.concat(places).map((place, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the same words twice, and they never move
    <Text key={index} style={[typo.title3, styles.place]}>
      {place}
    </Text>
  ));
}

/**
 * The gap in "sheet" spaces the title and whatever children follow, so they need no margins of
 * their own.
 */
const styles = StyleSheet.create({
  sheet: { gap: size.fixed.small },
  drawer: { padding: size.fixed.large },
  notice: { alignSelf: 'stretch', margin: size.fixed.small },
  place: { paddingVertical: size.fixed.small },
});
