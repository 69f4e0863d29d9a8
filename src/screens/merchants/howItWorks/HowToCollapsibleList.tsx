import { useNavigation } from '@react-navigation/native';
import type { UsageInstruction } from '@zelto/backend-constants/giftCardAnswer';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Divider } from '@/components/dividers/Divider';
import { icons } from '@/components/icons/icons';
import { Collapse } from '@/components/panels/Collapse';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { ContentList } from './ContentList';

interface ListProps {
  title: string;
  /** Folds the list away. */
  isHowToOpen: boolean;
  handleCollapse: () => void;
}

type Content =
  | { hasSwitchSelector?: false; instructionContent: readonly string[] }
  | { hasSwitchSelector: true; instructionContent: readonly UsageInstruction[] };

/** Steps under a title that folds them away; with a switch, those of one place to pay at a time. */
export function HowToCollapsibleList({
  title,
  isHowToOpen,
  handleCollapse,
  ...content
}: ListProps & Content) {
  const Chevron = isHowToOpen ? icons.navigation.ChevronDown : icons.navigation.ChevronUp;
  return (
    <View>
      <Touchable
        onPress={handleCollapse}
        accessibilityState={{ expanded: !isHowToOpen }}
        style={styles.header}
      >
        <Text style={typo.h8}>{title}</Text>
        <CircleButton hasBackground>
          <Chevron width={12} height={12} color={colors.quarla.functional.black_100} />
        </CircleButton>
      </Touchable>
      <Collapse collapsed={isHowToOpen} duration={150} style={styles.body}>
        {content.hasSwitchSelector ? (
          <Channels instructions={content.instructionContent} />
        ) : (
          <ContentList items={content.instructionContent} />
        )}
      </Collapse>
      <Divider reset />
    </View>
  );
}

const inOrder = <Entry extends { order: number }>(entries: readonly Entry[] | null | undefined) =>
  [...(entries ?? [])].sort((one, other) => one.order - other.order);

function Channels({ instructions }: { instructions: readonly UsageInstruction[] }) {
  const [index, setIndex] = useState(0);
  const instruction = instructions[index];
  const steps = inOrder(instruction?.steps);
  const help = inOrder(instruction?.troubleshoot);
  const hasVideo = !!instruction?.video?.hasVideo;
  return (
    <>
      <ContentSwitchSelector instructions={instructions} selected={index} select={setIndex} />
      {instruction?.note != null && (
        <View style={styles.note}>
          <Text style={typo.cardBody2}>{`Please Note: ${instruction.note}`}</Text>
        </View>
      )}
      <ContentList items={steps} first={hasVideo && <VideoStep instruction={instruction} />} />
      {help.length > 0 && <Troubleshoot troubleshoot={help} hasSteps={hasVideo || steps.length > 0} />}
    </>
  );
}

interface SelectorProps {
  instructions: readonly UsageInstruction[];
  selected: number;
  select: (index: number) => void;
}

function ContentSwitchSelector({ instructions, selected, select }: SelectorProps) {
  if (instructions.length === 0) return null;
  return (
    <View style={styles.pills}>
      {instructions.map(({ channel }, index) => (
        <RoundedButton
          key={channel}
          accessibilityState={{ selected: index === selected }}
          presentation={index === selected ? 'heavy' : 'light'}
          textColor={index === selected ? undefined : colors.secondaryText}
          buttonText={channel}
          onPress={() => select(index)}
        />
      ))}
    </View>
  );
}

function VideoStep({ instruction }: { instruction: UsageInstruction }) {
  const navigation = useNavigation();
  const videoUrl = instruction.video?.videoUrl ?? undefined;
  return (
    <View style={styles.video}>
      <Text style={typo.cardBody1}>
        {`Start with this 'how-to-pay ${instruction.channel.toLowerCase()}' video:`}
      </Text>
      <RoundedButton
        presentation="light"
        buttonText="Watch this video"
        leftElement={
          <icons.libraryIcons.PlayCircleFilled
            width={16}
            height={16}
            color={colors.quarla.gradient.red_100}
          />
        }
        onPress={() => navigation.navigate('VideoPlayer', { videoUrl, vertical: false })}
      />
    </View>
  );
}

interface TroubleshootProps {
  troubleshoot: readonly { text: string }[];
  hasSteps: boolean;
}

const Troubleshoot = ({ troubleshoot, hasSteps }: TroubleshootProps) => (
  <>
    {hasSteps && <Divider reset style={styles.rule} />}
    <Text accessibilityRole="header" style={[typo.h9, styles.heading]}>
      Troubleshooting
    </Text>
    <ContentList items={troubleshoot} />
  </>
);

const styles = StyleSheet.create({
  header: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between', minHeight: 64 },
  body: { paddingBottom: size.fixed.extraSmall },
  pills: { ...layout.row.init, flexWrap: 'wrap', gap: 8, marginBottom: size.fixed.regular },
  note: {
    marginBottom: size.fixed.regular,
    padding: size.fixed.small,
    borderRadius: 10,
    backgroundColor: colors.black_500,
  },
  video: { alignItems: 'flex-start', gap: 8 },
  rule: { marginBottom: size.fixed.regular },
  heading: { marginBottom: size.fixed.small },
});
