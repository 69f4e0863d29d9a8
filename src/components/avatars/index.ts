export { Avatar } from './Avatar';
export { SocialAvatar } from './SocialAvatar';
export { StackingAvatars } from './StackingAvatars';
