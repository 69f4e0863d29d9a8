/*
 * Renders four kinds of sheet, each holding a single row pushed down by an auto margin, and
 * measures where that row ends on a laid-out phone screen. The table maps a name to a component
 * that is open from the start and passes its children on, so one test body serves them all. The
 * safe area comes from a context value, which makes the bottom inset a fixed number.
 */
import { render, screen } from '@testing-library/react-native';
import { type ComponentType, type ReactNode, useEffect, useRef } from 'react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { phoneLayout } from '../../../sandbox/phoneLayout';
import { BottomModal } from './BottomModal';
import { BottomSheet } from './BottomSheet';
import { Modal } from './Modal';
import { ZeltoDrawerModal, type ZeltoDrawerModalHandle } from './ZeltoDrawerModal';

const HEIGHT = 844;
const BUTTONS = 48;
const nothing = () => {};

function Drawer({ children }: { children?: ReactNode }) {
  const drawer = useRef<ZeltoDrawerModalHandle>(null);
  // This drawer is opened through its handle, which is set by the time an effect runs.
  useEffect(() => drawer.current?.show(), []);
  return <ZeltoDrawerModal aria-label="Drawer" ref={drawer} height={100} contentComponent={children} />;
}

const sheets: Record<string, ComponentType<{ children?: ReactNode }>> = {
  'bottom sheet': (props) => <BottomSheet aria-label="Sheet" isVisible onClose={nothing} {...props} />,
  'bottom modal': (props) => (
    <BottomModal
      aria-label="Sheet"
      visible
      onBackgroundPress={nothing}
      style={{ padding: 0, minHeight: 0 }}
      {...props}
    />
  ),
  drawer: Drawer,
  modal: (props) => <Modal visible {...props} />,
};

test.each(Object.keys(sheets))('the last row of a %s stands above the navigation buttons', async (name) => {
  const Sheet = sheets[name] as ComponentType<{ children?: ReactNode }>;
  await render(
    <SafeAreaInsetsContext.Provider value={{ top: 24, bottom: BUTTONS, left: 0, right: 0 }}>
      <Sheet>
        <Text style={{ marginTop: 'auto' }}>Cancel</Text>
      </Sheet>
    </SafeAreaInsetsContext.Provider>,
  );
  const layout = await phoneLayout({ height: HEIGHT, frames: 5 });
  const { top, height } = layout(screen.getByText('Cancel'));
  // A row that was never laid out could meet the next check with zeros.
  expect(height).toBeGreaterThan(0);
  // The lowest edge allowed is 844 - 48 = 796.
  expect(top + height).toBeLessThanOrEqual(HEIGHT - BUTTONS);
});
