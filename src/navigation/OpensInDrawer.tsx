import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { DarkPage } from '@/components/page/DarkPage';
import { NavigationService, type RouteName } from './NavigationService';

/** Stands in the main stack for a page of the drawer's, and hands over to that one. */
export function OpensInDrawer() {
  const { name, params } = useRoute();
  const handOver = useEffectEvent(() =>
    NavigationService.navigate('DrawerNav', {
      screen: 'DrawerNavStack',
      params: { screen: name as RouteName, params },
    }),
  );
  useEffect(() => void handOver(), []);
  return <DarkPage />;
}
