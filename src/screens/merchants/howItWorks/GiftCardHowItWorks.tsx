import { useState } from 'react';
import { Divider } from '@/components/dividers/Divider';
import { giftCardStories } from '@/components/media/giftCardStories';
import type { OfferInstructions } from '@/components/merchants/HowItWorks';
import { howItWorksListMapper } from '@/components/merchants/merchantPageTexts';
import { useRoute } from '@/hooks/app/navigationHooks';
import type { RateServiceOfferEntry } from '@/store/records/merchants';
import { HowItWorksPage } from './HowItWorksPage';
import { HowToCollapsibleList } from './HowToCollapsibleList';
import { HowToVideoPlayer } from './HowToVideoPlayer';

export interface GiftCardHowItWorksParams {
  giftCardOffer?: RateServiceOfferEntry;
  /** An empty list when nothing could be loaded. */
  offerInstructions?: OfferInstructions | never[];
  isLoading?: boolean;
}

/** How a shop's gift card is bought, and how one pays with it there. */
export function GiftCardHowItWorks() {
  const { giftCardOffer, offerInstructions, isLoading } = useRoute<'GiftCardHowItWorks'>().params ?? {};
  const answer = offerInstructions && !Array.isArray(offerInstructions) ? offerInstructions : undefined;
  const channels = (!isLoading && answer?.usageInstructions) || [];
  const hasVideos = channels.some(({ video }) => video?.hasVideo);
  const { pre_purchase_popup: notice, denominations_type } = giftCardOffer?.offer ?? {};

  const [isBuyingFolded, setIsBuyingFolded] = useState(channels.length > 0);
  const [isPayingFolded, setIsPayingFolded] = useState(false);
  return (
    <HowItWorksPage notice={notice} stories={giftCardStories}>
      {(watchStories) => (
        <>
          {hasVideos && !!notice && <Divider />}
          {!hasVideos && (
            <>
              {!!notice && <Divider />}
              <HowToVideoPlayer hasVideo title="Earn with gift cards" playVideo={watchStories} />
              <Divider resetBottom />
            </>
          )}
          <HowToCollapsibleList
            title="How to create a gift card"
            instructionContent={howItWorksListMapper({ denominationsType: denominations_type }).CREATE}
            isHowToOpen={isBuyingFolded}
            handleCollapse={() => setIsBuyingFolded(!isBuyingFolded)}
          />
          {channels.length > 0 && (
            <HowToCollapsibleList
              hasSwitchSelector
              title="How to use your gift card"
              instructionContent={channels}
              isHowToOpen={isPayingFolded}
              handleCollapse={() => setIsPayingFolded(!isPayingFolded)}
            />
          )}
        </>
      )}
    </HowItWorksPage>
  );
}
