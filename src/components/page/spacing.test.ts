import { sectionPadding } from './spacing';

const padding = (top: number, right: number | string, bottom: number, left: number | string) => ({
  paddingTop: top,
  paddingRight: right,
  paddingBottom: bottom,
  paddingLeft: left,
});

test.each([
  [{}, padding(20, '5%', 20, '5%')],
  [{ verticalSpacingType: 'large', topSpacingType: 'none' }, padding(0, '5%', 30, '5%')],
  [{ bottomSpacingType: 'largePlus', horizontalSpacingType: 'largePlus' }, padding(20, 0, 40, 0)],
  [{ resetTop: true, topSpacingType: 'large', resetLeft: true }, padding(0, '5%', 20, 0)],
  [{ reset: true, verticalSpacingType: 'extraLarge', horizontalSpacingType: 'small' }, padding(0, 0, 0, 0)],
] as const)('a section with %j', (spacing, expected) => {
  expect(sectionPadding(spacing)).toEqual(expected);
});
