/*
 * Renders each section of the gallery as SectionPage shows it, and checks that it loads, does not
 * fail and has no text cut off.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { cutTexts, phoneLayout } from '../../../sandbox/phoneLayout';
import { SectionPage } from './SectionPage';
import { sections } from './sections';

// Some sections show what members of the sandbox have.
sandboxForApp();

/**
 * Nothing measures the screen in a test, and SafeAreaProvider holds its children back until it has
 * insets.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
};

test.each(sections.map((section) => [section.name, section] as const))(
  '%s opens, and phones cut none of its texts',
  async (_name, section) => {
    await render(
      <GestureHandlerRootView>
        <SafeAreaProvider initialMetrics={metrics}>
          <SectionPage section={section} />
        </SafeAreaProvider>
      </GestureHandlerRootView>,
    );
    // Sections load lazily; before the spinner has gone, the checks below would pass without
    // seeing the section.
    await waitFor(() => expect(screen.queryByTestId('loading-section')).toBeNull());
    // The boundary catches what a section throws, so a failure shows only by this label.
    expect(screen.queryByLabelText('This section is broken')).toBeNull();
    expect(cutTexts(await phoneLayout({ frames: 2 }))).toEqual([]);
  },
);
