/*
 * Gives the reasons to link a bank and starts the link with the button in the footer. The page
 * only hands its route params to useLinkStart, which returns the function that begins the link and
 * the flag that shows the button as loading. Fact draws the two lines that lead to a web page, one
 * above the reasons and one below the button.
 */
import { StyleSheet, View } from 'react-native';
import { openExternal } from '@/api/openExternal';
import { MainButton } from '@/components/buttons/MainButton';
import { LinearTextGadient } from '@/components/gradients/LinearTextGadient';
import { Icon } from '@/components/icons/Icon';
import { type Reason, Reasons } from '@/components/lists/Reasons';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { withScheme } from '@/components/web/siteAddress';
import type { TransactionType } from '@/constants/appEnums';
import { settings } from '@/constants/settings';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { BankLinkPage, CloseButton } from './BankLinkPage';
import { useLinkStart } from './useLinkStart';

export interface ACHIntroductionParams {
  /**
   * Not read on this page; it is passed on to useLinkStart.
   */
  returnRoute?: ReturnRoute;
  /** The broken login that is to be renewed. Without one a bank is linked anew. */
  bankInstitutionAuthId?: string | null;
  /** These have no effect. */
  backupOnly?: unknown;
  screenName?: string;
  transactionType?: TransactionType;
}

/**
 * Kept outside the component, so the array is the same one at each render.
 */
const reasons: Reason[] = [
  {
    icon: 'CircularLockSmile',
    title: 'Rely on bank-level security.',
    description: 'We use industry leading 256-bit encryption to keep your data yours.',
  },
  {
    icon: 'Smiley',
    title: 'Maximize your earn.',
    description: 'Use your bank account to skip fees and earn up to 3% cashback.',
  },
  {
    icon: 'DoorWings',
    title: 'Easily send and receive money.',
    description: 'Pay and get paid without sharing your private banking information.',
  },
];

/** Says why to link a bank, and begins it. */
export function ACHIntroduction() {
  const navigation = useNavigation();
  // The page can be opened without params. The empty object keeps the destructuring from throwing,
  // and both values are then undefined.
  const { returnRoute, bankInstitutionAuthId } = useRoute<'ACHIntroduction'>().params ?? {};
  // Unlike ACHIntroductionV2 this names no nextRoute, so the page that follows is left to
  // useLinkStart.
  const { isStarting, navigateToLinking } = useLinkStart({ returnRoute, bankInstitutionAuthId });
  return (
    <BankLinkPage
      picture="link"
      bar={<CloseButton onPress={navigation.goBack} />}
      title="Link your bank"
      footer={
        <>
          <MainButton
            theme="multi2"
            buttonText="Get Started"
            fullLoading={isStarting}
            onPress={navigateToLinking}
          />
          <Fact
            icon="InfoOutline"
            text="ACH Payments"
            link="Terms of Use"
            address={withScheme(`${settings.siteHost}/ach-payments-terms-of-use/`)}
          />
        </>
      }
    >
      <Fact
        icon="Lock"
        text="We're keeping you secure."
        link="Learn more"
        address={settings.securityArticleUrl}
      />
      <Reasons reasons={reasons} />
    </BankLinkPage>
  );
}

interface FactProps {
  /**
   * Has to be a name from the Zelto icon set, since Fact fixes the type.
   */
  icon: string;
  text: string;
  /**
   * Serves as the visible words and as the label for screen readers. The text inside is not
   * accessible by itself, so the link is met once, as the Touchable.
   */
  link: string;
  /**
   * Goes to openExternal as it is, so the caller has to complete it first, as the footer does with
   * withScheme.
   */
  address: string;
}

/** A short line with the page that says more. */
const Fact = ({ icon, text, link, address }: FactProps) => (
  <View style={styles.fact}>
    <Icon type="Zelto" name={icon} size={16} />
    <Text style={typo.p4}>{text}</Text>
    <Touchable
      accessibilityRole="link"
      accessibilityLabel={link}
      hitSlop={12}
      onPress={() => void openExternal(address)}
    >
      <LinearTextGadient
        accessible={false}
        theme="multi2"
        gradientDirection="secondaryGradient"
        style={styles.link}
      >
        {link}
      </LinearTextGadient>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall / 2 },
  link: { ...typo.p4Bold, textDecorationLine: 'underline' },
});
