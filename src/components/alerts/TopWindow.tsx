/** Lies above everything the app shows, open sheets included: a window opened later covers the earlier ones. */
export { ModalWindow as TopWindow } from '../modals/ModalWindow';
