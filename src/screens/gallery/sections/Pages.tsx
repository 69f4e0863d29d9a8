/*
 * Shows the building blocks of a page: a small screen with sections and a footer, cards, dividers,
 * labelled icons, text styles and tabs. Two press counters are shared by the groups and displayed
 * in the note of the Card group. They tell a press on a container from a press on a button, which
 * matters most where a button lies inside a pressable card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Divider } from '@/components/dividers/Divider';
import { PageDivider } from '@/components/dividers/PageDivider';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { ZeltoText } from '@/components/dividers/ZeltoText';
import { Page } from '@/components/page/Page';
import { PageContainer } from '@/components/page/PageContainer';
import { PageFooter } from '@/components/page/PageFooter';
import { Card } from '@/components/primitives/Card';
import { IconWithLabel } from '@/components/primitives/IconWithLabel';
import { TabContent } from '@/components/primitives/TabContent';
import { TabView } from '@/components/primitives/TabView';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Group } from '../Specimens';

/**
 * RuleDivider and the frame take these as colour values, whereas Divider is given the colour's
 * name as a string.
 */
const { black_200, black_400 } = colors.quarla.functional;

export function Pages() {
  // The outer count belongs to the pressable section and the card, the inner one to the buttons
  // and the first labelled icon. Pressing the button within the card shows where the press went:
  // if the outer number rises as well, it also reached the card.
  const [presses, setPresses] = useState({ outer: 0, inner: 0 });
  // Called during render to make a handler for one counter. The spread keeps the other, since
  // useState replaces an object and does not merge it: from outer 2 and inner 1, press('outer')
  // leads to outer 3 and inner 1.
  const press = (which: keyof typeof presses) => () =>
    setPresses((count) => ({ ...count, [which]: count[which] + 1 }));
  // The sections try each form of background used here: none, a name, and a pair of colours. The
  // parseLink sample has a full stop directly after its address, the case where the end of the
  // link is hardest to tell. In TabView each route needs a key of its own, and its title is drawn
  // both by the scene and from the routes given.
  return (
    <>
      <Group title="A page" note="Page, PageContainer and PageFooter">
        <View style={styles.screen}>
          <Page>
            <PageContainer>
              <Text style={typo.h5}>Pay with cashback</Text>
              <Text textColor={black_200} style={typo.p4}>
                A section keeps its distance to the edges by itself.
              </Text>
            </PageContainer>
            <PageContainer background="gray" verticalSpacingType="small">
              <Text style={typo.title4}>Grey section</Text>
            </PageContainer>
            <PageContainer background={[colors.pastel.pale, colors.pastel.lightLavender]}>
              <Text style={typo.title4}>Two colours</Text>
            </PageContainer>
            <PageContainer onPress={press('outer')} showBorder>
              <Text style={typo.title4}>Pressable section</Text>
            </PageContainer>
          </Page>
          <PageFooter hasGradient>
            <RoundedButton
              isFullWidth
              size="button1"
              theme="multi2"
              buttonText="Continue"
              onPress={press('inner')}
            />
          </PageFooter>
        </View>
      </Group>
      <Group title="Card" note={`Card pressed ${presses.outer} times, button ${presses.inner} times`}>
        <Card isClickable solid onPress={press('outer')}>
          <Text style={typo.title4}>A button inside a pressable card</Text>
          <View style={styles.inCard}>
            <RoundedButton presentation="heavy" buttonText="Only the button" onPress={press('inner')} />
          </View>
        </Card>
        <Card hasShadow={false} backgroundColor={colors.black_500}>
          <Text style={typo.title4}>Without a shadow</Text>
        </Card>
      </Group>
      <Group
        title="Dividers"
        note="Divider, its double line and dot, RuleDivider in three sizes, PageDivider"
      >
        <View>
          <Divider color="black_400" />
          <Divider color="black_400" borderType="double" />
          <View style={[layout.row.init, layout.row.vCenter]}>
            <Text style={typo.cb2}>5 km</Text>
            <Divider type="dot" />
            <Text style={typo.cb2}>Open</Text>
          </View>
        </View>
        <RuleDivider size="sm" color={black_400} />
        <RuleDivider size="md" color={black_400} />
        <RuleDivider size="lg" color={black_400} />
        <PageDivider />
      </Group>
      <Group row title="IconWithLabel">
        <IconWithLabel
          title={12}
          iconType="Zelto"
          iconName="HeartFill"
          theme="red_100"
          onPress={press('inner')}
        />
        <IconWithLabel
          title="Private"
          iconType="MaterialCommunityIcons"
          iconName="eye-off"
          theme="black_300"
        />
        <IconWithLabel title="Right" iconDirection="right" />
      </Group>
      <Group title="ZeltoText">
        <ZeltoText>Plain text</ZeltoText>
        <ZeltoText bold>Bold</ZeltoText>
        <ZeltoText medium>Medium</ZeltoText>
        <ZeltoText heavy>Heavy</ZeltoText>
        <ZeltoText action>Resend the code</ZeltoText>
        <ZeltoText parseLink>Terms: https://example.com/terms.</ZeltoText>
      </Group>
      <Group title="TabView">
        <View style={styles.tabs}>
          <TabView
            routes={[
              { key: 'earned', title: 'Earned' },
              { key: 'spent', title: 'Spent' },
            ]}
            renderScene={({ route }) => (
              <TabContent style={styles.scene}>
                <Text style={typo.p3}>{route.title}</Text>
              </TabContent>
            )}
          />
        </View>
      </Group>
    </>
  );
}

/**
 * The fixed heights of screen and tabs give their contents a bounded space, as a child that sizes
 * itself by flex has nothing to fill in a parent without a height. On the screen, overflow:
 * 'hidden' cuts sections and footer off at the rounded corners, which they would otherwise paint
 * over.
 */
const styles = StyleSheet.create({
  screen: {
    height: 480,
    borderWidth: 1,
    borderColor: black_400,
    borderRadius: size.fixed.regular,
    overflow: 'hidden',
  },
  inCard: { marginTop: size.fixed.extraSmall },
  tabs: { height: 120 },
  scene: { padding: size.fixed.small },
});
