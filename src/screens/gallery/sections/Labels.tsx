/*
 * Draws labels in their looks, sizes and tall forms, then status labels by theme and by amount.
 * The size and theme groups take their names from the keys of labelSizes and statuses, so an entry
 * added to either shows up here by itself, whereas the looks come from a list kept by hand.
 * Nothing here holds state.
 */
import { Icon } from '@/components/icons/Icon';
import { Label } from '@/components/labels/Label';
import { labelSizes } from '@/components/labels/labelSizes';
import { type LabelStatus, StatusLabel, statuses } from '@/components/labels/StatusLabel';
import { colors } from '@/theme/colors';
import { Group, Specimen } from '../Specimens';

const { powder, white } = colors.quarla.functional;

/**
 * Each name is the React key, the caption and the presentation at once, so a name may stand here
 * just once. The tall looks have a group of their own, since they are shown with elements at the
 * side.
 */
const presentations = ['primary', 'secondary', 'dynamic', 'borderless', 'gradient', 'horizontal-gradient'];

/**
 * Object.keys gives plain strings, so the casts restore the key types that labelSizes[name] and
 * the theme prop need. The amounts cover a gain, zero, a loss and 0.004, which is not zero yet
 * becomes 0.00 at two decimals. They serve as keys too and must differ.
 */
export function Labels() {
  return (
    <>
      <Group row title="Label" note="Looks">
        {presentations.map((presentation) => (
          <Specimen key={presentation} label={presentation}>
            <Label
              theme="multi2"
              presentation={presentation}
              backgroundColor={presentation === 'dynamic' ? powder : undefined}
              text="2.5% back"
            />
          </Specimen>
        ))}
      </Group>
      <Group row title="Sizes">
        {(Object.keys(labelSizes) as (keyof typeof labelSizes)[]).map((name) => (
          <Specimen key={name} label={name}>
            <Label size={name} text="NEW" />
            <Label
              size={name}
              presentation="secondary"
              leftIcon={<Icon type="Zelto" name="Timer" size={labelSizes[name].leftIcon.width} />}
              text="3 days"
            />
            <Label
              size={name}
              hasBorder
              presentation="gradient"
              theme="dual6"
              text="Live"
              rightElement=" now"
            />
          </Specimen>
        ))}
      </Group>
      <Group title="Tall">
        <Label
          presentation="tall"
          size="label2"
          leftIcon={<Icon type="Zelto" name="Timer" size={22} />}
          leftElement="Left"
          text="12 days"
        />
        <Label
          presentation="tall-gradient"
          theme="multi1"
          size="label1"
          isFlexofLeftItems
          leftIcon={<Icon type="Zelto" name="Timer" size={22} />}
          leftElement="This month"
          text="$120"
          rightElement="of $200"
        />
      </Group>
      <Group row title="StatusLabel">
        {(Object.keys(statuses) as LabelStatus[]).map((name) => (
          <StatusLabel key={name} theme={name} value={name} />
        ))}
      </Group>
      <Group row title="Amounts and sizes">
        {[25, 0, 0.004, -3].map((amount) => (
          <StatusLabel key={amount} isAmount value={amount} />
        ))}
        <StatusLabel size="extraSmall" status="primary3" value="extraSmall" />
        <StatusLabel size="medium" status="primary3" value="medium" />
        <StatusLabel isLessRounded hasShadow status="white" value="less rounded" />
        <StatusLabel
          status="green"
          value="with an icon"
          leftElement={<Icon type="Feather" name="check" size={13} color={white} />}
        />
      </Group>
    </>
  );
}
