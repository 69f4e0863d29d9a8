/*
 * Turns the sorting chosen by the user into the order that the network query takes. Arrow 'down'
 * means ascending: firstName with 'down' gives 'FIRST_NAME_ASC', and pressing firstName again
 * gives 'up' and so 'FIRST_NAME_DESC'.
 */
import type { NetworkOrder } from '@/hooks/network/useInMyNetworkList';

export type SortKey = 'firstName' | 'lastName';
export type Arrow = 'down' | 'up';

export interface Sorting {
  key: SortKey;
  arrow: Arrow;
}

export const sortLabels: Record<SortKey, string> = { firstName: 'First Name', lastName: 'Last Name' };

const orders: Record<SortKey, Record<Arrow, NetworkOrder>> = {
  firstName: { down: 'FIRST_NAME_ASC', up: 'FIRST_NAME_DESC' },
  lastName: { down: 'LAST_NAME_ASC', up: 'LAST_NAME_DESC' },
};

export const orderOf = ({ key, arrow }: Sorting): NetworkOrder => orders[key][arrow];

/** The same row again turns the list round; the other one starts at the top. */
export const pressed = ({ key, arrow }: Sorting, pressedKey: SortKey): Sorting => ({
  key: pressedKey,
  arrow: key === pressedKey && arrow === 'down' ? 'up' : 'down',
});
