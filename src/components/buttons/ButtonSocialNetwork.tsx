/*
 * Picks between two buttons by the service: a logo cropped to a circle for Apple, and a themed
 * `Button` with an icon for the others.
 */
import { StyleSheet } from 'react-native';
import { layout } from '@/theme/layout';
import { Image } from '../primitives/Image';
import { Touchable } from '../primitives/Touchable';
import { Button, type ButtonProps } from './Button';

export interface ButtonSocialNetworkProps extends ButtonProps {
  type?: 'facebook' | 'twitter' | 'google' | 'apple';
}

/** Signs in through another service. Apple's is a round logo. */
export function ButtonSocialNetwork({ type = 'facebook', ...rest }: ButtonSocialNetworkProps) {
  // The props are spread last, so a `style` from the caller replaces the circle's whole instead of
  // adding to it.
  if (type === 'apple') {
    return (
      <Touchable accessibilityLabel="Apple" style={styles.circle} {...rest}>
        <Image
          source={require('../../../assets/images/apple-logo.png')}
          resizeMode="cover"
          style={styles.logo}
        />
      </Touchable>
    );
  }
  // The service's name is both the icon's name and the button's theme. The same mark goes in as
  // `iconLeft` and `icon`, so `isRound` has one to draw as well.
  const icon = { name: type, type: 'FontAwesome' } as const;
  return (
    <Button
      title="Join The Zelto"
      theme={type}
      iconLeft={icon}
      icon={icon}
      iconStyle={{ fontSize: 24 }}
      {...rest}
    />
  );
}

/**
 * The logo is larger than its circle, 64 against 45, and the overflow cuts off its edges.
 */
const styles = StyleSheet.create({
  circle: { ...layout.center, width: 45, height: 45, borderRadius: 22.5, overflow: 'hidden' },
  logo: { width: 64, height: 64 },
});
