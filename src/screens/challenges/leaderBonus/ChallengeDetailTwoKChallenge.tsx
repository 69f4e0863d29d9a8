import { Page } from '@/components/page/Page';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Text } from '@/components/primitives/Text';

export const ChallengeDetailTwoKChallenge = () => (
  <Page>
    <PageSafeArea>
      <Text>Detail2K challenge</Text>
    </PageSafeArea>
  </Page>
);
