import { DocumentLinks } from '@/components/web/DocumentLinks';

const agreements = [
  { title: 'Member terms', path: '/zelto-consumer-terms-of-use/' },
  { title: 'Independent contractor agreement', path: '/zelto-independent-promoter-terms/' },
  { title: 'E-Sign Consent agreement', path: '/e-sign-consent/' },
];

/** What a new member accepts, to read in full. */
export const AgreementLinks = () => <DocumentLinks documents={agreements} />;
