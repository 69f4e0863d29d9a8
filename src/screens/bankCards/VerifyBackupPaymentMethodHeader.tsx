/*
 * Draws the shared top of the backup card pages: the page header with its way back, then a label,
 * a title and a description. It keeps no state, and the pages shape it through props alone.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { PageHeader } from '@/components/headers/PageHeader';
import { type LabelStatus, StatusLabel } from '@/components/labels/StatusLabel';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: string;
  labelTitle?: string;
  labelTheme?: LabelStatus;
}

/** The top of the pages about the card that stands behind bank payments. */
export function VerifyBackupPaymentMethodHeader({
  title,
  titleStyle,
  description,
  labelTitle,
  labelTheme = 'primary',
}: Props) {
  // The double negation turns an empty string into false. A bare string would become a child of
  // the View, and React Native accepts strings only inside Text.
  return (
    <View>
      <PageHeader isGoBack hasDrawer={false} hasFiveDollar={false} />
      <View style={styles.texts}>
        {!!labelTitle && (
          <View style={styles.label}>
            <StatusLabel isLessRounded size="extraSmall" theme={labelTheme} value={labelTitle} />
          </View>
        )}
        {!!title && (
          <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
            {title}
          </Text>
        )}
        <Text style={styles.description}>{description}</Text>
      </View>
    </View>
  );
}

/**
 * titleStyle stands after styles.title in the array and wins: the summary page passes a
 * marginVertical of 0 to drop the one set here.
 */
const styles = StyleSheet.create({
  texts: { paddingHorizontal: size.fixed.regular },
  label: { flexDirection: 'row' },
  title: { ...typo.h6, marginVertical: size.fixed.small },
  description: { ...typo.p1, lineHeight: 24, fontSize: 16, color: colors.secondaryText },
});
