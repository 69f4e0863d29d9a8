import { Platform, Share as Sheet } from 'react-native';
import { sessionReplay } from '@/platform/sessionReplay';
import { prepare } from './prepare';
import type { Share } from './types';

export const share: Share = async (content) => {
  const { subject, message, url, text } = prepare(content);
  try {
    const { action } = await (Platform.OS === 'android'
      ? // Android drops a link beside the text, and what it calls the title arrives as an e-mail's subject.
        Sheet.share({ title: subject, message: text }, { dialogTitle: content.title })
      : Sheet.share({ message, url }, { subject }));
    return action === Sheet.sharedAction;
  } catch (error) {
    sessionReplay.log('error', `The share sheet failed: ${error}`);
    return false;
  }
};
