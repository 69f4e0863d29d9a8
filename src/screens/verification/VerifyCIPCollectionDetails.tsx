/*
 * Explains why the last four digits are needed and offers two ways on: entering them, or a
 * document check for members without such a number. The page collects nothing itself; it only
 * carries the flow it was opened with to whichever way is chosen.
 */
import type { ImageSourcePropType } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { MainButton } from '@/components/buttons/MainButton';
import { type Reason, Reasons } from '@/components/lists/Reasons';
import { PicturePage } from '@/components/page/PicturePage';
import { Text } from '@/components/primitives/Text';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useUnfinished } from '@/hooks/app/useUnfinished';
import { identityFlowOf, openDocumentCheck } from '@/hooks/verification/identityFlow';
import { typo } from '@/theme/typo';
import { PictureBar } from './PictureBar';

/**
 * Built once outside the component, so that every render passes the same array.
 */
const reasons: Reason[] = [
  {
    icon: 'ColumnBuilding',
    title: 'This is required by AML and KYC law.',
    description: 'In order to offer financial services, we just need to make 100% sure that you are you.',
  },
  {
    icon: 'Smiley',
    title: "We don't run a credit check.",
    description: "This info isn't used to check your credit score. We only need it to verify your identity.",
  },
  {
    icon: 'CircularLockSmile',
    title: 'Your information is securely encrypted.',
    description: 'We use AES 256 encryption and Transport Layer Security to keep your data safe.',
  },
];

/** Says why the last four digits are asked for, and offers the way for those who have none. */
export function VerifyCIPCollectionDetails() {
  // Comes from the same module as areUnfinished, which VerifyCIPCompletion asks to decide whether
  // leaving means going back.
  useUnfinished();
  const navigation = useNavigation();
  // Both buttons hand on this same object. It carries where the member came from and should return
  // to, so leaving it out of one button would lose that for the pages that follow.
  const flow = identityFlowOf(useRoute<'VerifyCIPCollectionDetails'>().params);

  // The picture's path must stay a literal string, because the bundler resolves require when the
  // app is built.
  return (
    <PicturePage
      picture={require('../../../assets/images/quarla/CIPVerify/last-four.jpg') as ImageSourcePropType}
      pictureRatio={390 / 300}
      pictureHeight={300}
      bar={<PictureBar />}
      title="Verify your last 4"
      footer={
        <>
          <MainButton
            theme="multi2"
            buttonText="Continue"
            onPress={() => navigation.navigate('VerifyCIPEnterSSN', flow)}
          />
          <Button
            theme="gray_on_white"
            textStyle={typo.b2}
            title="I don’t have my SSN or ITIN"
            onPress={() => openDocumentCheck(flow)}
          />
        </>
      }
    >
      <Text style={typo.p3}>Finally, please verify the last 4 digits of your SSN or ITIN.</Text>
      <Reasons reasons={reasons} />
    </PicturePage>
  );
}
