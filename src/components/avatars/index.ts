export { Avatar } from './Avatar';
export { Thumbnail } from './Thumbnail';
