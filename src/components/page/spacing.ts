/*
 * Turns a section's named spacings into padding: points above and below, shares of the width at
 * the sides.
 */
import { size } from '@/theme/size';

const vertical = {
  extraLarge: 60,
  largePlus: 40,
  large: 30,
  medium: 25,
  regular: 20,
  small: 15,
  extraSmall: 10,
  none: 0,
};

export type SpacingType = keyof typeof vertical;

export interface SectionSpacing {
  /** Shares of the parent's width. */
  horizontalSpacingType?: SpacingType;
  verticalSpacingType?: SpacingType;
  topSpacingType?: SpacingType;
  bottomSpacingType?: SpacingType;
  reset?: boolean;
  resetHorizontal?: boolean;
  resetVertical?: boolean;
  resetLeft?: boolean;
  resetRight?: boolean;
  resetTop?: boolean;
  resetBottom?: boolean;
}

/** The space inside a section's four edges, and the properties that do not speak of it. A reset wins over every type. */
export function takeSpacing<Props extends SectionSpacing>({
  horizontalSpacingType = 'regular',
  verticalSpacingType = 'regular',
  topSpacingType,
  bottomSpacingType,
  reset,
  resetHorizontal,
  resetVertical,
  resetLeft,
  resetRight,
  resetTop,
  resetBottom,
  ...others
}: Props) {
  // A name that the table lacks at run time counts as regular, 20.
  const points = (type: SpacingType) => vertical[type] ?? vertical.regular;
  // A name without a share in size.relative gives 0, as largePlus does.
  const share = (size.relative as Partial<Record<SpacingType, `${number}%`>>)[horizontalSpacingType] ?? 0;
  const noHeight = reset || resetVertical;
  const noWidth = reset || resetHorizontal;
  // An edge's own type goes before the vertical one. With vertical "large" and top "none", the top
  // gets 0, since "none" is a non-empty string and passes the ||, and the bottom gets 30.
  const padding = {
    paddingTop: noHeight || resetTop ? 0 : points(topSpacingType || verticalSpacingType),
    paddingBottom: noHeight || resetBottom ? 0 : points(bottomSpacingType || verticalSpacingType),
    paddingLeft: noWidth || resetLeft ? 0 : share,
    paddingRight: noWidth || resetRight ? 0 : share,
  };
  return { padding, others };
}
