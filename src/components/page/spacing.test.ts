/*
 * Feeds takeSpacing a table of spacing properties and compares the four paddings, covering the
 * defaults, an edge's own type against the general one, and resets against both.
 */
import { type SectionSpacing, takeSpacing } from './spacing';

const padding = (top: number, right: number | string, bottom: number, left: number | string) => ({
  paddingTop: top,
  paddingRight: right,
  paddingBottom: bottom,
  paddingLeft: left,
});

test.each<[SectionSpacing, object]>([
  [{}, padding(20, '5%', 20, '5%')],
  [{ verticalSpacingType: 'large', topSpacingType: 'none' }, padding(0, '5%', 30, '5%')],
  [{ bottomSpacingType: 'largePlus', horizontalSpacingType: 'largePlus' }, padding(20, 0, 40, 0)],
  [{ resetTop: true, topSpacingType: 'large', resetLeft: true }, padding(0, '5%', 20, 0)],
  [{ reset: true, verticalSpacingType: 'extraLarge', horizontalSpacingType: 'small' }, padding(0, 0, 0, 0)],
])('a section with %j', (spacing, expected) => {
  // The testID stands for any foreign property: it must come through while the spacing ones are
  // taken out.
  const section = { ...spacing, testID: 'section' };
  expect(takeSpacing(section)).toEqual({
    padding: expected,
    others: { testID: 'section' },
  });
});
