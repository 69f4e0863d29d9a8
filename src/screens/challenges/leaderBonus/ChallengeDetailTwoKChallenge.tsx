/*
 * Shows a back button and a fixed heading within the safe area of a page, without state or data of
 * its own.
 */
import { BackButton } from '@/components/buttons/BackButton';
import { Page } from '@/components/page/Page';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Text } from '@/components/primitives/Text';

export const ChallengeDetailTwoKChallenge = () => (
  <Page>
    <PageSafeArea>
      <BackButton size="md" />
      <Text accessibilityRole="header">Detail2K challenge</Text>
    </PageSafeArea>
  </Page>
);
