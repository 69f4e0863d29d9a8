import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { DarkPage } from '@/components/page/DarkPage';
import type { RouteName } from './NavigationService';

/** Stands in the main stack for a page of the drawer's, and hands over to that one. */
export function OpensInDrawer() {
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const handOver = useEffectEvent(() =>
    navigation.navigate('DrawerNav', {
      screen: 'DrawerNavStack',
      params: { screen: name as RouteName, params },
    }),
  );
  useEffect(() => handOver(), []);
  return <DarkPage />;
}
