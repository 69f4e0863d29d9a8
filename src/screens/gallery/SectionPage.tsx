import { Suspense } from 'react';
import { ActivityIndicator } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { SectionBoundary } from './SectionBoundary';
import type { Section } from './sections';

/** With the store, since parts of the kit read from it. */
export const SectionPage = ({ section }: { section: Section }) => (
  <SectionBoundary>
    <Provider store={store}>
      <Suspense
        fallback={<ActivityIndicator testID="loading-section" color={colors.quarla.functional.black_200} />}
      >
        <section.Page />
      </Suspense>
    </Provider>
  </SectionBoundary>
);
