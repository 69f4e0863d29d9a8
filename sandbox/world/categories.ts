/*
 * Turns a short table of merchant category codes into records and looks them up by id. Each id is
 * seeded from the code alone, so a new title or another order leaves it as it is. Visibility hangs
 * on the title 'Unsorted'.
 */
import { seedId } from './ids.ts';

/** What card networks file shops under. A member prefers one of those that are visible. */
export const merchantCategories = [
  ['5812', 'Restaurants', 'dining'],
  ['5411', 'Groceries', 'groceries'],
  ['5541', 'Gas stations', 'on-the-road'],
  ['4511', 'Airlines', 'travel'],
  ['7011', 'Hotels', 'hotels'],
  ['5311', 'Department stores', 'one-card-for-all'],
  ['5651', 'Clothing', 'fashion'],
  ['5200', 'Home and garden', 'home-garden'],
  ['5732', 'Electronics', 'electronics'],
  ['4722', 'Travel', 'trips'],
  ['7298', 'Beauty and wellness', 'beauty-wellness'],
  ['5941', 'Sporting goods', 'sports-outdoors'],
  ['5942', 'Books and hobbies', 'books-toys-music'],
  ['7832', 'Entertainment', 'entertainment'],
  ['5995', 'Pet supplies', 'pets'],
  ['5999', 'Unsorted', 'for-you'],
].map(([code = '', displayDescription = '', picture = '']) => ({
  id: seedId(`category ${code}`),
  code,
  displayDescription,
  picture: `category-${picture}-small`,
  isVisible: displayDescription !== 'Unsorted',
}));

/**
 * Finds the hidden category too, and gives undefined for an unknown id: the caller has to check
 * both.
 */
export const findCategory = (id: unknown) => merchantCategories.find((category) => category.id === id);
