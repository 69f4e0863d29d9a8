import { memo, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { Button } from '@/components/buttons/Button';
import { Chevron } from '@/components/icons/Chevron';
import { Label } from '@/components/labels/Label';
import { ListItemAdvance, type ListItemAdvanceProps } from '@/components/lists/ListItemAdvance';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType, type TransactionType } from '@/constants/appEnums';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import {
  getPaymentMethodIconFromPaymentMethod,
  getPaymentMethodShortTitle,
} from '@/hooks/funding/methodTitles';
import { isRefusedForDeposit } from '@/hooks/funding/obstacles';
import { setDismissAccountResolutionCenter } from '@/hooks/verification/useDismissResolutionCenter';
import { NavigationService } from '@/navigation/NavigationService';
import type { Decimal } from '@/store/records/amounts';
import type { PaymentMethod } from '@/store/records/funding';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { innerAction } from '../lists/innerAction';
import { rowBadge, sourceKind } from './fundingTexts';
import { RenderSelected } from './RenderSelected';

const { black_300 } = colors.quarla.functional;

type RowProps = Omit<
  ListItemAdvanceProps,
  | 'titleStyle'
  | 'titleEllipsizeMode'
  | 'subTitle'
  | 'leftThumbnail'
  | 'containerStyle'
  | 'label'
  | keyof PaymentMethod
>;

/** It takes the record's own fields too, for lists that spread it. Only `paymentMethod` counts. */
export interface FundingSourceItemProps extends RowProps, PaymentMethod {
  paymentMethod: PaymentMethod;
  /** The first of these that is given stands at the right end; after them the spinner, then the rate. */
  rightElement?: ReactNode;
  label?: string | null;
  labelAction?: () => void;
  /** Where the member is led back to once a bank is linked again: to the purchase, say, that it is to pay. */
  returnRoute?: ReturnRoute;
  hasChevron?: boolean;
  /** The id of the source that is being worked on. */
  isLoading?: string | null;
  /** Per cent: earned when above 0, else a fee. */
  displayRate?: Decimal | null;
  showSubtitle?: boolean;
  /** Its login is renewed elsewhere. */
  isPrimary?: boolean;
  /** Marks the source that is in use where the row leads to the choice of another. */
  isInUse?: boolean;
  transactionType?: TransactionType;
  /** These change nothing: the row marks the selected source, and says under its name what the member has to know. */
  hasCheckMark?: boolean;
  subTitleOverwrite?: ReactNode;
  showNewSpendPowerValue?: boolean;
  containerStyle?: ListItemAdvanceProps['containerStyle'];
}

/** One funding source in a list. */
export const FundingSourceItem = memo(function FundingSourceItem({
  paymentMethod,
  isSelected = false,
  rightElement,
  label,
  labelAction,
  returnRoute,
  hasChevron = false,
  isLoading,
  displayRate,
  showSubtitle = true,
  isPrimary = false,
  isInUse = false,
  transactionType,
  hasCheckMark: _marked,
  subTitleOverwrite: _own,
  showNewSpendPowerValue: _none,
  bankInstitutionAuthId: _ofTheRecord,
  containerStyle: _ownStyle,
  ...row
}: FundingSourceItemProps) {
  const verifyMembers = useSelector(({ banking }: RootState) => banking.verifyMembers);
  const isRefused = isRefusedForDeposit(paymentMethod, transactionType);
  const badge = rowBadge(displayRate);

  const isBank = paymentMethod.payment_method_type === PaymentMethodType.BANK_ACCOUNT;
  const { bankInstitutionAuthId } = paymentMethod;
  const isBroken =
    isBank &&
    !isPrimary &&
    verifyMembers.some((login) => login.bankInstitutionAuthId === bankInstitutionAuthId);

  function renew() {
    setDismissAccountResolutionCenter(true);
    void NavigationService.navigate('ACHLinkPlaid', { bankInstitutionAuthId, returnRoute });
  }

  /** Nothing leaves no empty line. */
  function subtitle(): ReactNode {
    if (!isBank) return sourceKind(paymentMethod, transactionType);
    if (!bankInstitutionAuthId) return <Text style={styles.warning}>Not synced</Text>;
    if (!isBroken) return undefined;
    return (
      <Text accessibilityRole="link" style={styles.warning} onPress={renew}>
        Please verify
      </Text>
    );
  }

  function rightEnd(): ReactNode {
    if (rightElement) return rightElement;
    if (label) {
      return (
        <Button
          widthAuto
          size="small"
          theme="white"
          title={label}
          hasShadow={!!labelAction}
          onPress={labelAction}
        />
      );
    }
    if (hasChevron) return <Chevron />;
    if (isLoading && isLoading === paymentMethod.id && !isSelected) {
      return <ActivityIndicator size={20} color={black_300} />;
    }
    return badge && <Label size="label5" presentation="secondary" text={badge} />;
  }

  const line = showSubtitle && subtitle();
  return (
    <View style={styles.item}>
      <RenderSelected isSelected={isSelected || isInUse}>
        <ListItemAdvance
          {...(line && isBroken
            ? innerAction('Please verify', renew)
            : innerAction(label ?? '', labelAction))}
          {...(row as RowProps)}
          isSelected={isSelected}
          title={getPaymentMethodShortTitle(paymentMethod)}
          titleStyle={[typo.title4, !line && styles.alone]}
          titleEllipsizeMode
          subTitle={line}
          // A reason is read to its end.
          subTitleEllipsizeMode={isRefused ? false : 'middle'}
          leftElement={
            <Thumbnail
              size={30}
              uri={getPaymentMethodIconFromPaymentMethod(paymentMethod, isRefused ? ['Unavailable'] : [])}
            />
          }
          leftElementContainer={styles.icon}
          rightElement={rightEnd()}
          rightElementContainer={styles.rightEnd}
          containerStyle={styles.row}
        />
      </RenderSelected>
    </View>
  );
});

const styles = StyleSheet.create({
  item: { marginBottom: 12 },
  row: { minHeight: 60, paddingVertical: size.fixed.extraSmall, paddingHorizontal: size.fixed.small },
  alone: { paddingBottom: 0 },
  icon: { marginRight: size.fixed.extraSmall },
  rightEnd: { marginLeft: size.fixed.extraSmall },
  warning: { color: colors.zeltoOrange },
});
