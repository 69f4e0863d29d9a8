/** What explains a gift card, by name. Import the file that defines a thing. */

export { HowItWorks } from '@/components/merchants/HowItWorks';
export { HowToCollapsibleList } from './HowToCollapsibleList';
export { HowToVideoPlayer } from './HowToVideoPlayer';
