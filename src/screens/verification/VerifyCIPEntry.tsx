import type { ImageSourcePropType } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { MainButton } from '@/components/buttons/MainButton';
import { type Reason, Reasons } from '@/components/lists/Reasons';
import { PicturePage } from '@/components/page/PicturePage';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { typo } from '@/theme/typo';
import { PictureBar } from './PictureBar';

const benefits: Reason[] = [
  {
    icon: 'CoinWithStar',
    title: 'Unlock 1.5% cashback anywhere. ',
    description: 'Earn instant cashback anywhere Visa is accepted',
  },
  {
    icon: 'Maximize',
    title: 'Earn more with higher spend limits.',
    description: 'Maximize account and per transaction limits. Spend up to $9,999.99 daily. ',
  },
];

/** Says why to prove who one is, and begins it. */
export function VerifyCIPEntry() {
  const navigation = useNavigation();
  const begin = () =>
    navigation.navigate('SelectAddress', {
      nextRoute: 'VerifyCIPLegalNameConfirmation',
      returnRoute: { route: 'VerifyCIPEntry', params: {} },
      addressDetails: { type: 'LEGAL', isCIPFlow: true },
    });

  return (
    <PicturePage
      picture={require('../../../assets/images/quarla/CIPVerify/verify-yourself.jpg') as ImageSourcePropType}
      pictureRatio={390 / 300}
      pictureHeight={300}
      bar={<PictureBar />}
      title="Maximize your experience."
      footer={
        <>
          <MainButton theme="multi2" buttonText="Verify yourself" onPress={begin} />
          <Button theme="gray_on_white" title="Not now" onPress={() => navigation.goBack()} />
        </>
      }
    >
      <Text style={typo.p3}>
        Verify your legal identity to unlock new features and maximize your Zelto experience.
      </Text>
      <Reasons reasons={benefits} />
    </PicturePage>
  );
}
