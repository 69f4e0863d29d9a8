import { colors } from '@/theme/colors';
import { Label } from '../labels/Label';

/** Which step of the account set-up a page is. */
export const SetUpStepLabel = ({ step }: { step: number }) => (
  <Label
    presentation="dynamic"
    size="label3"
    backgroundColor={colors.quarla.functional.black_100}
    textStyle={{ color: colors.white }}
    innerLabelStyle={{ borderRadius: 20, paddingHorizontal: 15 }}
    text={`${step} OF $5`}
  />
);
