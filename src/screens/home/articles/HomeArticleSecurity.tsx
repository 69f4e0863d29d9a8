/*
 * Fills the TrustArticle frame with the content on security, using every slot the frame offers.
 * The cards come from the sections, then the panel adds a link to the disclosures, the closing
 * offers a button to the privacy and security screen, and the footer lists the standards over a
 * backdrop picture. Unlike a purely static article it needs hooks, for the navigation and for the
 * theme of the head's label. The page gets a colour of its own while the body keeps its default
 * white, so the two are told apart.
 */
import { Image, StyleSheet, View } from 'react-native';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { articleImages } from '@/components/images/home';
import { Text } from '@/components/primitives/Text';
import { reachAbove, Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { deviceWidth, size } from '@/theme/size';
import { theming } from '@/theme/theming';
import { typo } from '@/theme/typo';
import { ArticleFooter } from './ArticleFooter';
import { PictureWithTexts } from './articleParts';
import type { HomeArticleContentCardProps } from './HomeArticleContentCard';
import { Panel, TrustArticle } from './TrustArticle';

/**
 * Fixed colours for places whose background is known here: powder for the head's title and the
 * tiles of the standards, black on those tiles, white for the footer's heading.
 */
const { black_100, powder, white } = colors.quarla.functional;

/**
 * Claims only, without button fields: the actions of this article sit in the panel and the
 * closing. Titles are React keys in TrustArticle, so they must stay distinct.
 */
const sections: HomeArticleContentCardProps[] = [
  {
    title: "Poof! And it's gone",
    subtitle:
      'Pay with a one-time virtual card, made for this one transaction. Your bank and debit card details are never shared.',
    image: articleImages.oneTimeCardHero,
  },
  {
    title: 'Link once. Pay everywhere.',
    subtitle:
      'When you pay with Zelto, fewer merchants hold your data. That leaves fewer places to worry about.',
    image: articleImages.linkOnceHero,
  },
  {
    title: "Nobody's getting past this.",
    subtitle: 'Bank-level encryption guards your account whenever you spend or send money.',
    image: articleImages.encryptionHero,
  },
];

/**
 * Drawn as tiles in the footer, in this order and with the title as the key. The tiles are light
 * on a footer whose heading is white, which is why the markup wraps them in a light Ground and
 * also sets their text to black outright.
 */
const standards = [
  { title: 'Bank-level security', text: 'Vaulted data storage and strong encryption protect you.' },
  { title: '256-bit encryption', text: 'Your data travels with 256-bit encryption, from end to end.' },
  { title: 'PCI compliant', text: 'Your card data is protected under the PCI DSS standard.' },
];

/** How the member's money and data are protected. */
export function HomeArticleSecurity() {
  // Used by the biometrics button, which only opens the PrivacyAndSecurity screen; nothing is
  // switched on from here. The route name must match the one registered with the navigator.
  const navigation = useNavigation();
  // A hook, so it has to run on every render and before any return, and can't move into the head's
  // object literal behind a condition. Its result goes to the head as labelTheme.
  const labelTheme = theming.useMulti1Theme();
  return (
    <TrustArticle
      title="Security"
      head={{
        splash: articleImages.securitySplash,
        theme: 'multi2',
        title: 'MORE SECURE THAN EVER',
        titleColor: powder,
        labelTheme,
        bottomTitle: 'Instant cashback. Better security.',
      }}
      intro="We protect your money. Your private banking details never reach us, and everything else has bank-level security."
      pageColor={colors.primary_500}
      sections={sections}
      panel={
        <Panel
          theme="dual4"
          image={articleImages.depositsInsured}
          title="Rest assured. Deposits insured."
          text="Money that you add to the app is held by a regulated bank, with deposit insurance up to a limit.*"
        >
          {/* Not every device has a letter for the sign. */}
          <Touchable
            role="link"
            hitSlop={reachAbove(20)}
            onPress={() => void intercom.showArticle(HelpCenterArticle.HOW_ZELTO_PROTECTS_USERS)}
            style={styles.disclosures}
          >
            <Icon type="Feather" name="info" size={14} color={black_100} />
            <Text style={typo.title6}>See disclosures</Text>
          </Touchable>
        </Panel>
      }
      closing={
        <PictureWithTexts
          image={articleImages.biometricsHero}
          ratio={1}
          width={220}
          title="Authentically you"
          text="Confirm your payments with Face ID or Touch ID, so that only you can pay."
        >
          <RoundedButton
            size="button2"
            presentation="heavy"
            buttonText="Enable biometrics"
            onPress={() => navigation.navigate('PrivacyAndSecurity')}
          />
        </PictureWithTexts>
      }
      footer={
        <ArticleFooter>
          <Image
            aria-hidden
            source={articleImages.securityFooter}
            resizeMode="cover"
            style={styles.backdrop}
          />
          <Text center accessibilityRole="header" textColor={white} style={typo.h3}>
            SOLID WITH OUR SECURITY
          </Text>
          <Ground name="light">
            <View style={styles.standards}>
              {standards.map(({ title, text }) => (
                <View key={title} style={styles.standard}>
                  <Text textColor={black_100} style={typo.title4}>
                    {title}
                  </Text>
                  <Text textColor={black_100} style={typo.cardBody1}>
                    {text}
                  </Text>
                </View>
              ))}
            </View>
          </Ground>
        </ArticleFooter>
      }
    />
  );
}

/**
 * The backdrop is absolute and comes first in the footer, so it takes no room and the heading and
 * tiles are painted over it. It begins 146 below the top of the view that holds it and ends at 146
 * + 534 = 680; when the footer's content grows or shrinks, these two numbers don't follow.
 */
const styles = StyleSheet.create({
  disclosures: { ...layout.row.init, ...layout.row.vCenter, gap: 5 },
  backdrop: { position: 'absolute', top: 146, left: 0, width: deviceWidth, height: 534 },
  standards: { alignSelf: 'stretch', gap: 20 },
  standard: { gap: 4, padding: size.fixed.regular, borderRadius: 15, backgroundColor: powder },
});
