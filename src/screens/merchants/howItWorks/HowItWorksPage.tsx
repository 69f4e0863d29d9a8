import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/api/alerts';
import { intercom } from '@/api/helpCentre';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { InfoVideos } from '@/components/media/InfoVideos';
import type { InfoVideoStory } from '@/components/media/infoVideoStory';
import { useInsets } from '@/components/modals/insets';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  /** What a member must know before they buy. */
  notice?: string | null;
  stories: InfoVideoStory[];
  children: (watchStories: () => void) => ReactNode;
}

/** The frame of the pages that explain a way to pay. */
export function HowItWorksPage({ notice, stories, children }: Props) {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  const [isWatching, setIsWatching] = useState(false);
  const leave = () => navigation.goBack();
  const watch = () => {
    if (stories.length > 0) setIsWatching(true);
    else
      showAlert({
        level: ZeltoNotificationLevel.INFO,
        message: 'This video can’t be played at the moment. Please try again later.',
      });
  };
  const bar = <Bar onClose={leave} />;
  return (
    <Page>
      <SmartScroll header={bar} showHeaderAfter={50}>
        {bar}
        <View style={styles.content}>
          {!!notice && (
            <GradientBackground theme="dual6" direction="vertical" style={styles.notice}>
              <Text accessibilityRole="header" style={typo.h9}>
                Important Notice
              </Text>
              <Text style={typo.cardBody1}>{notice}</Text>
            </GradientBackground>
          )}
          {children(watch)}
        </View>
      </SmartScroll>
      <View style={[styles.footer, { paddingBottom: Math.max(size.fixed.regular, bottom) }]}>
        <RoundedButton isFullWidth size="button1" presentation="heavy" buttonText="Done" onPress={leave} />
      </View>
      {isWatching && <InfoVideos isOpen videos={stories} onModalClose={() => setIsWatching(false)} />}
    </Page>
  );
}

function Bar({ onClose }: { onClose: () => void }) {
  const { top } = useInsets();
  return (
    <NavBarTop
      alignment="center"
      accessoryLeft={
        <RoundedButton
          size="button4"
          presentation="subtle"
          buttonText="Help"
          onPress={intercom.showMessenger}
        />
      }
      accessoryRight={<CircleButton hasBackground onPress={onClose} />}
      containerStyle={{ paddingTop: top + 10 }}
    />
  );
}

const styles = StyleSheet.create({
  content: { padding: size.fixed.regular, paddingTop: size.fixed.extraSmall },
  notice: { gap: 5, padding: size.fixed.small, borderRadius: 15 },
  footer: {
    paddingTop: size.fixed.small,
    paddingHorizontal: size.fixed.regular,
    backgroundColor: colors.white,
  },
});
