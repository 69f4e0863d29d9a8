import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { ModalWindow } from '../modals/ModalWindow';
import { InfoVideosContainer } from './InfoVideosContainer';
import type { InfoVideoStory } from './infoVideoStory';

export interface InfoVideosProps {
  isOpen: boolean;
  videos: InfoVideoStory[];
  /** Also once the last story is over. */
  onModalClose: () => void;
}

/** Short stories over the whole screen. Mounted only while open, so that each time they start anew. */
export function InfoVideos({ isOpen, videos, onModalClose }: InfoVideosProps) {
  return (
    <ModalWindow visible={isOpen} animationType="slide" onRequestClose={onModalClose} aria-label="Stories">
      <View style={styles.screen}>
        <InfoVideosContainer videos={videos} onClose={onModalClose} />
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ screen: { ...layout.center, flex: 1, backgroundColor: colors.black } });
