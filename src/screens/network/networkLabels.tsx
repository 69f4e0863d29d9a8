import { Label, type LabelProps } from '@/components/labels/Label';
import { chipText } from '@/components/parties/PartyChip';
import { PartyTimeLeft } from '@/components/parties/PartyTimeLeft';
import { colors } from '@/theme/colors';

/** What the member should not miss, at the head of its card. */
export const Warning = ({ text }: { text: string }) => (
  <Label
    size="label4"
    presentation="dynamic"
    hasBorder={false}
    backgroundColor={colors.quarla.functional.yellow}
    text={text}
  />
);

/** How long something still lasts. */
export const TimeLeft = ({
  until,
  ...label
}: { until: string } & Pick<LabelProps, 'hasBorder' | 'backgroundColor'>) => (
  <Label size="label4" presentation="dynamic" {...label}>
    <PartyTimeLeft endDate={until} textStyle={chipText} />
  </Label>
);
