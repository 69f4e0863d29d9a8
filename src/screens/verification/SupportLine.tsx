import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

/** The way to a person, under a page that asks or refuses something. */
export function SupportLine({ center = false }: { center?: boolean }) {
  const navigation = useNavigation();
  return (
    <Text center={center} style={typo.p3}>
      Have questions?{' '}
      <Text role="link" onPress={() => navigation.navigate('Support')} style={{ color: colors.linkText }}>
        Contact Support
      </Text>
    </Text>
  );
}
