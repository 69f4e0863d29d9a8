/*
 * Lays out the support page: a header with its actions, a scrolling middle with the opening hours
 * and the contact options, and a footer with chat and version. The parts take no props from here;
 * each one reads what it needs through its own hooks. The page itself only reports that it was
 * viewed.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { Page } from '@/components/page/Page';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Text } from '@/components/primitives/Text';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { SupportFooter } from './SupportFooter';
import { SupportHeader } from './SupportHeader';
import { SupportOptions } from './SupportOptions';
import { ZeltoCSHours } from './ZeltoCSHours';

/** How members and visitors reach customer service. */
export function Support() {
  // The empty dependency list ties the report to mounting, so later renders do not send it again.
  useEffect(() => riskifiedLogRequest(RISKIFIED_VIEW.HELP), []);
  return (
    <Page>
      <PageSafeArea>
        <SupportHeader />
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          <Text accessibilityRole="header" style={typo.h1}>
            Support
          </Text>
          <ZeltoCSHours />
          <SupportOptions />
        </ScrollView>
        <SupportFooter />
      </PageSafeArea>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.small, padding: size.fixed.regular, paddingTop: size.fixed.extraSmall },
});
