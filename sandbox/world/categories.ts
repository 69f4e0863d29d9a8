import { seedId } from './ids.ts';

export const merchantCategories = [
  ['5812', 'Restaurants'],
  ['5411', 'Groceries'],
  ['5541', 'Gas stations'],
  ['4511', 'Airlines'],
  ['7011', 'Hotels'],
  ['5311', 'Department stores'],
].map(([code = '', displayDescription = '']) => ({
  id: seedId(`category ${code}`),
  code,
  displayDescription,
}));

export const findCategory = (id: unknown) => merchantCategories.find((category) => category.id === id);
