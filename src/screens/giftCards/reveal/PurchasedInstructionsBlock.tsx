/*
 * Draws the instructions for one place where a card can be used: a video, a note, the steps and
 * the troubleshooting. Any of the four may be missing, and its container goes with it, so no empty
 * band is left. Steps and troubleshooting are both drawn by Entries, which sorts and numbers them
 * and differs between the two just in name, colour and label width. The video does not play here;
 * HowToVideo opens the VideoPlayer screen with its address.
 */
import { useNavigation } from '@react-navigation/native';
import type { InstructionEntry, UsageInstruction } from '@zelto/backend-constants/giftCardAnswer';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Banner } from '@/components/cards/Banner';
import { Divider } from '@/components/dividers/Divider';
import { StatusLabel } from '@/components/labels/StatusLabel';
import { PageContainer } from '@/components/page/PageContainer';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** How to pay in one place, and what to try when that fails. */
export function PurchasedInstructionsBlock({ instruction }: { instruction?: Partial<UsageInstruction> }) {
  // A missing instruction counts as an empty one, so the four checks below fail and nothing is
  // drawn.
  const { video, note, steps, troubleshoot } = instruction ?? {};
  return (
    <>
      {video?.videoUrl ? <HowToVideo {...video} videoUrl={video.videoUrl} /> : null}
      {note ? (
        <PageContainer background={colors.primary_500} verticalSpacingType="small">
          <Text style={styles.text}>
            <Text style={typo.p4Bold}>Note:</Text> {note}
          </Text>
        </PageContainer>
      ) : null}
      {steps?.length ? (
        <>
          <PageContainer verticalSpacingType="small">
            <Entries entries={steps} name="Step" theme="primary3" labelWidth={60} />
          </PageContainer>
          <Divider reset borderType={7} />
        </>
      ) : null}
      {troubleshoot?.length ? (
        <PageContainer background={colors.primary_500} verticalSpacingType="small">
          <Text style={[typo.title5, styles.heading]}>Troubleshooting</Text>
          <Entries entries={troubleshoot} name="Option" theme="primary" labelWidth={75} />
        </PageContainer>
      ) : null}
    </>
  );
}

interface HowToVideoProps {
  /**
   * Required here, though it may be missing in the data: the caller checks it first and passes it
   * again after the spread, which gives it the narrower type.
   */
  videoUrl: string;
  title?: string | null;
  /**
   * Without a picture the banner falls back on the dark background from the styles, against which
   * the title stays readable.
   */
  imageUrl?: string | null;
}

function HowToVideo({ videoUrl, title, imageUrl }: HowToVideoProps) {
  const navigation = useNavigation();
  return (
    <Banner
      height={162}
      image={imageUrl ? { uri: imageUrl } : null}
      imageStyle={styles.video}
      title={title ?? undefined}
      titleStyle={styles.videoTitle}
      containerStyle={styles.videoTexts}
      actionContainer={styles.play}
      action={
        <Button
          widthAuto
          hasShadow
          size="small"
          theme="white"
          centerText={false}
          title="Play Now"
          iconLeft={{ type: 'FontAwesome', name: 'play' }}
          onPress={() => navigation.navigate('VideoPlayer', { videoUrl })}
        />
      }
    />
  );
}

interface EntriesProps {
  entries: InstructionEntry[];
  /**
   * The word before the number, as in "Step 1" or "Option 2".
   */
  name: string;
  theme: 'primary' | 'primary3';
  /**
   * One width for the whole list, so that the labels line up whatever their number; the longer
   * word gets 75 instead of 60.
   */
  labelWidth: number;
}

function Entries({ entries, name, theme, labelWidth }: EntriesProps) {
  // Sorted as a copy, because sort changes the array in place and this one belongs to the caller's
  // data.
  const inOrder = [...entries].sort((one, other) => one.order - other.order);
  // The label counts by place, not by order: entries with the orders 20 and 10 are turned round
  // and read 1 and 2. Gaps in the orders therefore don't show.
  return inOrder.map(({ type, order, text, imageUrl }, index) => {
    // The last entry has no divider after it, nor the margin that keeps its picture off that
    // divider.
    const isLast = index === inOrder.length - 1;
    return (
      <Fragment key={`${type}-${order}`}>
        <View style={styles.entry}>
          <StatusLabel isLessRounded theme={theme} style={[layout.center, { width: labelWidth }]}>
            {`${name} ${index + 1}`}
          </StatusLabel>
          <Text style={styles.text}>{text}</Text>
          {imageUrl ? (
            <Image
              source={{ uri: imageUrl }}
              resizeMode="cover"
              style={[styles.picture, !isLast && styles.gap]}
            />
          ) : null}
        </View>
        {!isLast && <Divider paddingSize={12} />}
      </Fragment>
    );
  });
}

/**
 * Entries align to the left so that a label keeps its own width, while a picture asks for the full
 * width itself.
 */
const styles = StyleSheet.create({
  text: { ...typo.p4, lineHeight: 20 },
  heading: { marginBottom: size.fixed.extraSmall },
  // Its texts are white, whether it has a picture or not.
  video: { backgroundColor: colors.quarla.functional.black_100 },
  videoTexts: { width: '60%' },
  videoTitle: { fontSize: 20 },
  play: { marginTop: size.fixed.small },
  entry: { alignItems: 'flex-start', gap: 8 },
  picture: { width: '100%', height: 80 },
  gap: { marginBottom: 5 },
});
