import { settings } from '@/constants/settings';

/** Names the app itself to the backend, where no member can be named yet. */
export const appClientAuthorization = () => `Basic ${btoa(settings.appClientCredential)}`;
