/*
 * Shows a scrolling list of tools for inviting others, each as a HomeCard with its own action. The
 * list is a constant of ready elements, so the screen itself only maps over it and adds the header
 * and the way back to the top. Most actions open an address outside the app through WebButton; the
 * video's buttons come from HomeHowToPayVideo instead.
 */
import { type ReactNode, useRef } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { openExternal } from '@/api/openExternal';
import { Button } from '@/components/buttons/Button';
import { PageHeader } from '@/components/headers/PageHeader';
import { articleImages } from '@/components/images/home';
import { Page } from '@/components/page/Page';
import { PageContainer } from '@/components/page/PageContainer';
import { ScrollToTop } from '@/components/scrolling/ScrollToTop';
import { SmartScroll, type SmartScrollHandle } from '@/components/scrolling/SmartScroll';
import { withScheme } from '@/components/web/siteAddress';
import { settings } from '@/constants/settings';
import { colors } from '@/theme/colors';
import { HomeCard } from './HomeCard';
import { HomeHowToPayVideo } from './HomeHowToPayVideo';

interface Tool {
  title: string;
  subtitle: string;
  image: ImageSourcePropType;
  /**
   * A whole element and not a handler, so that a card can carry one button or several.
   */
  actionElement: ReactNode;
}

/**
 * The visible titles are short and repeat, as "Get it" stands on two cards. The accessibility
 * label therefore adds what the button is about, for example "Get it: sales kit", so that a screen
 * reader can tell them apart.
 */
const WebButton = ({ title, address, about }: { title: string; address: string; about: string }) => (
  <Button
    widthAuto
    size="small"
    title={title}
    accessibilityLabel={`${title}: ${about}`}
    textStyle={{ letterSpacing: 0 }}
    onPress={() => void openExternal(address)}
  />
);

/**
 * These elements are created once, when the module loads, but their components, hooks included,
 * run only when a card renders them. The titles are the React keys. The portal's address is put
 * together from the bare host and so goes through withScheme, while the other two settings are
 * used as they are.
 */
const tools: Tool[] = [
  {
    title: 'Show your invites how to pay.',
    subtitle: 'Selling Zelto to somebody new? Let the video do the talking.',
    image: articleImages.deviceGradientBackground,
    actionElement: <HomeHowToPayVideo onlyActions bare />,
  },
  {
    title: 'Get the Zelto sales kit.',
    subtitle: 'Everything you need to get started, in one document to download.',
    image: articleImages.saleskitBooklets,
    actionElement: <WebButton title="Get it" about="sales kit" address={settings.salesKitUrl} />,
  },
  {
    title: 'Join the Zelto WhatsApp group. ',
    subtitle: 'The latest marketing content, straight from our official marketing team.',
    image: articleImages.whatsappTools,
    actionElement: <WebButton title="Join" about="WhatsApp group" address={settings.messagingGroupUrl} />,
  },
  {
    title: 'Get your free marketing portal.',
    subtitle: 'Make your own flyers, business cards and landing pages. For free.',
    image: articleImages.laptopInScene,
    actionElement: (
      <WebButton
        title="Get it"
        about="marketing portal"
        address={withScheme(`${settings.siteHost}/portal/`)}
      />
    ),
  },
];

/** Material for members who bring in others. */
export function HomeMarketingTools() {
  // Null until the scroll view has mounted, hence the optional call in ScrollToTop's handler.
  const page = useRef<SmartScrollHandle>(null);
  return (
    <Page>
      <SmartScroll clockGround={colors.white} ref={page}>
        <PageHeader
          isGoBack
          hasDrawer={false}
          navigationTitle="Marketing tools"
          style={{ backgroundColor: colors.white }}
        />
        {tools.map((tool) => (
          <HomeCard key={tool.title} {...tool} />
        ))}
        <PageContainer background="white">
          <ScrollToTop onPress={() => page.current?.scrollTo({ y: 0, animated: true })} />
        </PageContainer>
      </SmartScroll>
    </Page>
  );
}
