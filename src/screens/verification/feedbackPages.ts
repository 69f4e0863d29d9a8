import type { ImageSourcePropType } from 'react-native';
import type { IconProps } from '@/components/icons/Icon';
import { colors } from '@/theme/colors';

interface Head {
  imageType: 'IMAGE';
  imageDetails: { imageSource: ImageSourcePropType; imageStyle: { width: number; height: number } };
}

interface IconHead {
  imageType: 'ICON';
  imageDetails: IconProps & { marginTop: number };
}

interface Page {
  title: string;
  subtitle: string;
  buttonText: string;
  buttonTheme: 'primary2' | 'primary3';
  showEncryptionDetails?: boolean;
  hasContactSupport?: boolean;
  hasNotNowButton?: boolean;
  /** "Not now" gives the attempt up, and reports it. */
  shouldSubmitDocumentAttempt?: boolean;
  hasNavBar?: boolean;
  nextRoute: 'IDSelfieScreen' | 'IDVerificationScreen' | 'ReviewAndVerifications' | 'TabPay';
  /** Where the bar's arrow leads. */
  returnRoute: { route: 'IDTypeSelection' | 'TabPay'; params: object };
}

export type FeedbackPageDetails = Page & (Head | IconHead);

const success = {
  imageType: 'IMAGE',
  imageDetails: {
    imageSource:
      require('../../../assets/images/document-verification/document-submission-success.png') as ImageSourcePropType,
    imageStyle: { width: 200, height: 200 },
  },
} as const;

const failure = (width: number) =>
  ({
    imageType: 'IMAGE',
    imageDetails: {
      imageSource:
        require('../../../assets/images/document-verification/document-submission-failure.png') as ImageSourcePropType,
      imageStyle: { width, height: 200 },
    },
  }) as const;

const toPay = { route: 'TabPay', params: {} } as const;

const refused = {
  buttonText: 'Try again',
  buttonTheme: 'primary3',
  hasContactSupport: true,
  hasNotNowButton: true,
  shouldSubmitDocumentAttempt: true,
  returnRoute: toPay,
} as const;

const halted = {
  ...failure(220),
  subtitle: 'Our safety team needs to take a closer look before you can upgrade your Zelto experience.',
  buttonTheme: 'primary3',
  hasContactSupport: true,
  hasNotNowButton: true,
  nextRoute: 'ReviewAndVerifications',
  returnRoute: toPay,
} as const;

/** How each step of an identity check can end. */
export const pageDetailsByFeedbackType = {
  ID_SUCCESS: {
    ...success,
    title: 'Almost done. Let’s capture a quick selfie.',
    subtitle: "This helps us confirm that you're the real owner of the ID you submitted.",
    buttonText: 'Continue to take selfie',
    buttonTheme: 'primary2',
    showEncryptionDetails: true,
    hasNavBar: true,
    nextRoute: 'IDSelfieScreen',
    returnRoute: { route: 'IDTypeSelection', params: {} },
  },
  ID_FAILURE: {
    ...failure(200),
    ...refused,
    title: 'Please resubmit your ID',
    subtitle:
      'We couldn’t process your ID. Please ensure that you use a valid form of government issued photo ID that matches your other info. Please also capture the full front of your ID clearly.',
    nextRoute: 'IDVerificationScreen',
  },
  SELFIE_FAILURE: {
    ...failure(220),
    ...refused,
    title: 'Please resubmit your selfie.',
    subtitle:
      "We couldn't process your selfie. Please ensure that you capture a non-blurry selfie, with your face fully in-frame, while following all prompts.",
    nextRoute: 'IDSelfieScreen',
  },
  DOCUMENT_SUBMISSION_COMPLETED: {
    imageType: 'ICON',
    imageDetails: {
      type: 'Zelto',
      name: 'CheckmarkCircle2',
      color: colors.green_100,
      size: 50,
      marginTop: 60,
    },
    title: "You're set!",
    subtitle: 'Our safety team will double check your info and update you within 1 business day.',
    buttonText: 'Got it',
    buttonTheme: 'primary2',
    nextRoute: 'TabPay',
    returnRoute: toPay,
  },
  SSN_FAILURE_TRUST_STATUS_REVIEW: {
    ...halted,
    title: 'Your account has been placed in review status.',
    buttonText: 'See details',
  },
  SSN_FAILURE_TRUST_STATUS_PENDING_DOCS: {
    ...halted,
    title: 'Your account needs further verification.',
    buttonText: 'Complete verification',
  },
} as const satisfies Record<string, FeedbackPageDetails>;

export type FeedbackType = keyof typeof pageDetailsByFeedbackType;
