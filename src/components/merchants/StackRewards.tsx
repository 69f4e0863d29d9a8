/*
 * Renders a card of one or two rows about rewards that can be combined with the merchant's own.
 * The coupon row is always there, and the credit card row follows, below a dividing line, only
 * when isVisible is true. Both rows are drawn by Stackable and differ in picture, texts and the
 * page that a press opens.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { discoverImages } from '../images/discover';
import { ForwardCircle } from '../lists/ForwardCircle';
import { Row } from '../lists/Row';
import { Text } from '../primitives/Text';

interface Props {
  /** The merchant's kind of shop earns card points, and members may know its name. */
  isVisible?: boolean | null;
  /**
   * Null or undefined leaves the second row in place with an empty subtitle; only isVisible
   * removes it.
   */
  displayDescription?: string | null;
  /**
   * Without a logo the bundled tote bag picture takes its place.
   */
  logoUrl?: string | null;
}

/** What else pays back here. */
export function StackRewards({ isVisible, displayDescription, logoUrl }: Props) {
  const navigation = useNavigation();
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h8}>
        Stack your rewards
      </Text>
      <View style={styles.card}>
        <Stackable
          picture={discoverImages.Coupons}
          title="Stack with"
          subtitle="Coupons and other cashback"
          onPress={() => navigation.navigate('CouponStackingDescription', { goBackPrevPage: true })}
        />
        {isVisible && (
          <>
            <View style={styles.line} />
            <Stackable
              picture={logoUrl ? { uri: logoUrl } : discoverImages.ToteBag}
              title="Stack with credit card points"
              subtitle={displayDescription ?? ''}
              onPress={() => navigation.navigate('CardStackingDescription', { goBackPrevPage: true })}
            />
          </>
        )}
      </View>
    </View>
  );
}

interface StackableProps {
  /**
   * Takes a bundled image as well as a remote one in the form { uri }.
   */
  picture: ImageSourcePropType;
  title: string;
  subtitle: string;
  onPress: () => void;
}

/**
 * Reads styles that are defined further down. That works because the body runs at render time,
 * after the whole module has been evaluated; reading them at module level up here would throw.
 */
const Stackable = ({ picture, title, subtitle, onPress }: StackableProps) => (
  <Row
    onPress={onPress}
    containerStyle={styles.row}
    left={
      <View style={styles.tile}>
        <Image source={picture} style={styles.picture} resizeMode="cover" />
      </View>
    }
    right={<ForwardCircle style={styles.arrow} />}
  >
    <Text style={styles.title}>{title}</Text>
    <Text style={typo.title5}>{subtitle}</Text>
  </Row>
);

const { black_400, black_500, white } = colors.quarla.functional;

/**
 * The card and the tile need overflow hidden, since their square children would otherwise paint
 * over the round corners. The picture fills its 44 by 44 tile, so the white shows only through
 * transparent parts of a logo.
 */
const styles = StyleSheet.create({
  section: { gap: size.fixed.small, paddingVertical: size.fixed.regular },
  card: { borderRadius: 15, overflow: 'hidden', backgroundColor: black_500 },
  row: { gap: size.fixed.small, padding: size.fixed.small },
  tile: {
    ...layout.center,
    width: 44,
    height: 44,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: white,
  },
  picture: { width: 44, height: 44 },
  title: { ...typo.cardBody4, color: colors.secondaryText },
  arrow: { backgroundColor: white },
  line: { height: 1, marginHorizontal: size.fixed.small, backgroundColor: black_400 },
});
