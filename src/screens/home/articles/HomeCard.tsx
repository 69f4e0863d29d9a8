/*
 * Builds a white, rounded card with a shadow: the picture goes in as the header of a MediaCard,
 * the words and the action as its footer. The card knows nothing of what the action does; it
 * places whatever element it is given under the subtitle. HomeMarketingTools spreads its tool
 * entries into it, so the prop names here and the field names there have to agree.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { MediaCard } from '@/components/cards/MediaCard';
import { PageContainer } from '@/components/page/PageContainer';
import { platformShadow } from '@/components/primitives/platformShadow';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface HomeCardProps {
  actionElement?: ReactNode;
  title?: string;
  subtitle?: string;
  /**
   * Without an image no header element is made, and the card consists of the words alone.
   */
  image?: ImageSourcePropType;
}

/** A picture over a few words and what can be done about them. */
export function HomeCard({ actionElement, title, subtitle, image }: HomeCardProps) {
  return (
    <PageContainer>
      <View style={styles.shadow}>
        <MediaCard
          containerStyle={styles.card}
          headerElement={
            image && <Image aria-hidden source={image} resizeMode="cover" style={styles.picture} />
          }
          footerElement={
            <View style={styles.footer}>
              <Text accessibilityRole="header" style={typo.title3}>
                {title}
              </Text>
              <Text style={styles.subtitle}>{subtitle}</Text>
              {actionElement}
            </View>
          }
        />
      </View>
    </PageContainer>
  );
}

/**
 * Shadow and card need the same radius of 15, or the shadow's outline would part from the card's
 * corners. The picture has a fixed height of 240 and covers its box, so images of other
 * proportions are cropped and not squeezed.
 */
const styles = StyleSheet.create({
  // Cut corners would cut the shadow as well.
  shadow: { ...platformShadow({ y: 4, radius: 8, elevation: 3 }), borderRadius: 15 },
  card: { borderRadius: 15, overflow: 'hidden', backgroundColor: colors.white },
  picture: { width: '100%', height: 240 },
  footer: { gap: size.fixed.extraSmall, padding: size.fixed.regular, backgroundColor: colors.white },
  subtitle: { ...bodyFont, fontSize: 16, lineHeight: 21, color: colors.black_200 },
});
