/*
 * Shows how much of the binding limit is left, under the avatar of the merchant whose gift card is
 * selected. It reads the limit, the merchant and the merchant's rates from the store, and
 * spendFigures turns the limit into ready-made texts and a percentage. A period limit gets a reset
 * label, a progress bar and two amounts; another limit gets at most one line about the
 * denomination.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { PageHeader } from '@/components/headers/PageHeader';
import { Label } from '@/components/labels/Label';
import { MerchantAvatar } from '@/components/merchants/MerchantAvatar';
import { useInsets } from '@/components/modals/insets';
import { Text } from '@/components/primitives/Text';
import { GradientProgressBar } from '@/components/progress/GradientProgressBar';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { validateHexValue } from '@/utils/colorTheme';
import { spendFigures } from './spendFigures';

const { white } = colors.quarla.functional;

/** What is left of the limit that binds, at the merchant of the purchase. */
export function AvailableToSpendHeader({ onClose }: { onClose: () => void }) {
  // The inset goes into the header's top padding below, on top of a small fixed gap, so an inset
  // of 47 gives 47 plus that gap.
  const { top } = useInsets();
  const limit = useSelector(({ limitsAndStats }: RootState) => limitsAndStats.maxLimit);
  const merchant = useSelector(({ giftCard }: RootState) => giftCard.selectedGiftCardMerchant);
  const { merchantId, name, logoUrl } = merchant;
  // Not every page that sells a card knows the shop's colour, but its rates always bring it.
  const rated = useSelector(
    ({ merchants }: RootState) => merchants.merchantsAndOffersRS[merchantId ?? '']?.primary_color,
  );
  // The first of the two that passes validateHexValue wins, so a malformed colour on the selected
  // merchant falls through to the one from the rates. If neither passes, the avatar and the bar
  // get undefined.
  const primaryColor = [merchant.primaryColor, rated].find(validateHexValue);
  // Without a limit nothing is computed, and the title stands without an amount, label, bar or
  // denomination line.
  const figures = limit && spendFigures(limit);
  const period = figures?.period;
  return (
    <PageHeader
      escapeSafeArea
      resetTop
      isGoBack
      hasHelp
      theme="lightLavender"
      style={{ paddingTop: top + size.fixed.extraSmall }}
      goBackElement={<CircleButton size="md" hasBackground backgroundColor={white} onPress={onClose} />}
      topCenterElement={
        <MerchantAvatar
          size={44}
          merchantName={name}
          merchantLogoUrl={logoUrl}
          customBackgroundColor={primaryColor}
        />
      }
      helpElement={<RoundedButton presentation="dynamic" backgroundColor={white} buttonText="Help" />}
      headerLabel={
        period && (
          <View style={styles.label}>
            <Label size="label5" presentation="borderless" text={period.label} />
          </View>
        )
      }
      title="Available to spend"
      titleStyle={typo.h6}
      subTitle={figures?.available}
    >
      {period ? (
        <>
          <GradientProgressBar height={8} percent={period.percent} progressColor={primaryColor} />
          <View style={styles.row}>
            <Text style={typo.p5}>{period.spent}</Text>
            <Text style={typo.p5}>{period.limit}</Text>
          </View>
        </>
      ) : (
        figures?.denomination && <Text style={typo.p5}>{figures.denomination}</Text>
      )}
    </PageHeader>
  );
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', marginTop: size.fixed.regular },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
