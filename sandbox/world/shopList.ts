/**
 * Holds the directory of shops as plain data and flattens it once, when the module loads, into a
 * list in which each shop carries its shelf's data. The source is a record of shelves, each with a
 * category, a boost rate and compact positional rows. shopList walks the shelves in their written
 * order, turns each row into an object with named fields and adds a slug from slugOf, so slugOf
 * must stay defined above it. ListedShop takes its type from that result, and shelfNames keeps the
 * order of the shelves themselves.
 */
type Kind = 'PHYSICAL' | 'ONLINE' | 'ONLINEANDPHYSICAL';

/** `mark` is the symbol of the shop's logo; `rate` the per cent of a purchase that comes back. */
type Row = [name: string, mark: string, color: string, kind: Kind, rate: number, description: string];

/**
 * The key in `shelves` is the shelf's name, and what stands here applies to all shops on it. The
 * category is no key: "Coffee & treats" and "Dining" both have "Restaurants", so grouping by
 * category would merge two shelves. shopList copies category and boostRate onto each shop, so a
 * change here reaches the whole shelf: with 25, Harbor Coffee has a rate of 6 and a boostRate of
 * 25 side by side, and the two are not added up.
 */
interface Shelf {
  /** What a card network files these shops under. */
  category: string;
  /** Per cent on a purchase with a boost; 0 where boosts do not count. */
  boostRate: number;
  /**
   * Order matters twice. Shops come out of shopList in the order of these rows, shelf after shelf,
   * so moving a row moves the shop in the list. Within a row the position decides the meaning:
   * name, mark, color, kind, rate, description. The compiler catches a number or a kind in the
   * wrong place, but name, mark, color and description are all strings, and two of them swapped
   * would still compile. Rates may be fractions, from 0.5 for the prepaid card up to 12 for Sunday
   * Skin.
   */
  shops: Row[];
}

/**
 * These three constants keep the rows short and must equal the members of Kind letter for letter.
 * As each is a const without a type annotation, TypeScript keeps its exact literal type, which is
 * why it fits the fourth place of a Row; a `let` would widen to string and be turned down. The
 * value ends up as `type` in shopList. usageInstructionsOf compares a merchant's type with the
 * same strings, and "PHYSICAL" yields the steps for the till alone.
 */
const inStore = 'PHYSICAL';
/**
 * For shops without a counter, such as Moonbean Roasters or Skylark Air. In usageInstructionsOf a
 * merchant of this type gets the checkout steps and nothing about a cashier or a barcode.
 */
const online = 'ONLINE';
/**
 * One value of its own, not a pair of the other two: a test for `type === 'ONLINE'` misses these
 * shops. Code that wants everything sold online has to accept both strings, as Kettle & Clove, for
 * one, has only this one. usageInstructionsOf treats it as the remaining case, after the other two
 * have been ruled out.
 */
const both = 'ONLINEANDPHYSICAL';

/** Every shop is invented but the two whose app takes the card's code. The order is the directory's own, the best known first. */
const shelves: Record<string, Shelf> = {
  'Coffee & treats': {
    category: 'Restaurants',
    boostRate: 25,
    shops: [
      ['Harbor Coffee', 'coffee', '#1f4e5f', inStore, 6, 'Coffee roasted by the water, since 1998.'],
      [
        'Bluebird Bakehouse',
        'food-croissant',
        '#3a6ea5',
        inStore,
        5,
        'Butter, flour and a very early start.',
      ],
      ['Kettle & Clove', 'tea', '#2f6b4f', both, 4, 'Loose teas from small gardens.'],
      ['Pink Door Gelato', 'ice-cream', '#d6457a', inStore, 7, 'Twenty flavors, made each morning.'],
      ['Sugar Foundry', 'candy', '#8e2f6b', both, 5.5, 'Boiled sweets from copper pots.'],
      ['Crumb & Cup', 'cupcake', '#b5533c', inStore, 4, 'Cakes for birthdays and for Tuesdays.'],
      [
        'Moonbean Roasters',
        'moon-waning-crescent',
        '#2b2d5b',
        online,
        8,
        'Beans on your mat every other week.',
      ],
    ],
  },
  Dining: {
    category: 'Restaurants',
    boostRate: 25,
    shops: [
      ['Fireside Pizza', 'pizza', '#c8392b', inStore, 6.5, 'Wood, flame and ninety seconds.'],
      [
        'Green Heron Noodles',
        'noodles',
        '#1e7a5a',
        inStore,
        5,
        'Hand-pulled, in a broth that took all night.',
      ],
      ['Taqueria Limonar', 'taco', '#e08a1e', inStore, 4.5, 'Corn ground this morning.'],
      ['Burger Ferry', 'hamburger', '#7a3b1d', both, 3.5, 'Two hands needed.'],
      ['Saltwhistle Fish House', 'fish', '#17627d', inStore, 5, 'Whatever the boats brought in.'],
      ['Golden Skillet', 'egg-fried', '#d99a12', inStore, 4, 'Breakfast until it is dark.'],
      ['Smokestack Grill', 'grill', '#3d3a38', inStore, 6, 'Low, slow and worth the wait.'],
      ['Spice Caravan', 'chili-hot', '#a8281e', inStore, 7.5, 'Curries from four coasts.'],
      ['Olive & Oar', 'silverware-fork-knife', '#5d6b2f', inStore, 5, 'Small plates for long evenings.'],
      ['Carrot Social', 'carrot', '#e2682c', both, 4, 'Lunch bowls that grew nearby.'],
      ['Uber Eats', 'moped', '#1c6b3a', online, 2, 'Meals from restaurants near you.'],
    ],
  },
  Groceries: {
    category: 'Groceries',
    boostRate: 0,
    shops: [
      ['Orchard Lane Market', 'fruit-pear', '#5b8c2a', both, 2, 'The weekly shop, with better pears.'],
      ['The Daily Barrow', 'cart', '#2c6e49', both, 1.5, 'Groceries at your door within two hours.'],
      ['Honeycomb Pantry', 'bee', '#d08c0c', online, 3, 'Jars, grains and honey by the pound.'],
      ['Cellar Nine', 'bottle-wine', '#6b1f3a', both, 4, 'Bottles picked by people who drink them.'],
      ['Farmgate Direct', 'barn', '#9c3b26', online, 3.5, 'Boxes straight from forty farms.'],
      ['Barley & Bloom', 'barley', '#a67c2e', inStore, 2.5, 'Bread, beer and everything between.'],
      ['Big Crate Wholesale', 'warehouse', '#1d3f72', inStore, 2, 'For large families and small cafés.'],
    ],
  },
  Fashion: {
    category: 'Clothing',
    boostRate: 25,
    shops: [
      ['Juniper Thread', 'hanger', '#3c5a4c', both, 8, 'Clothes that outlive the season.'],
      ['Northfold', 'tshirt-crew', '#22313f', online, 7, 'Plain shirts, done properly.'],
      ['Marlow Street Shoes', 'shoe-formal', '#6f4a2a', both, 6, 'Resoled for as long as you walk.'],
      ['Quickstep', 'shoe-sneaker', '#e0482f', both, 9, 'Sneakers for running late.'],
      ['Velvet Fern', 'flower-tulip', '#7b2d5e', online, 10, 'Dresses for weddings that are not yours.'],
      ['Bowtie Brothers', 'bow-tie', '#1b2a49', inStore, 5, 'Suits measured twice.'],
      ['Fox & Fedora', 'hat-fedora', '#a4552b', online, 8.5, 'Hats with somewhere to go.'],
      ['Sable Optics', 'sunglasses', '#2d2d34', both, 11, 'Frames, lenses and honest advice.'],
      ['Tick & Gilt', 'watch', '#8a6d1f', online, 6, 'Watches that someone can repair.'],
    ],
  },
  'Home & garden': {
    category: 'Home and garden',
    boostRate: 25,
    shops: [
      ['Willow Sofa Works', 'sofa', '#4b6584', both, 6, 'Sofas you are allowed to nap on.'],
      ['Lamplighter', 'lamp', '#c9861a', online, 7, 'Warm light for cold corners.'],
      ['Pinewood Beds', 'bed', '#3e6259', both, 5, 'A hundred nights to make up your mind.'],
      ['Copper Pan', 'pot-steam', '#b3592d', both, 5.5, 'Kitchen things that last a lifetime.'],
      ['Fern & Fig', 'flower', '#3b8551', both, 4.5, 'Plants, pots and patience.'],
      ['Hammerstone Tools', 'hammer', '#d15a1b', inStore, 3, 'Every screw you did not know you needed.'],
      ['Tidy Acorn', 'broom', '#7a5c3e', online, 6.5, 'Boxes, hooks and a place for everything.'],
      ['Paintbox Home', 'format-paint', '#5f4b8b', inStore, 4, 'Nine hundred whites, one of them yours.'],
    ],
  },
  Electronics: {
    category: 'Electronics',
    boostRate: 0,
    shops: [
      ['Voltbarn', 'flash', '#f0a202', both, 2, 'Everything with a plug.'],
      ['Humming Ear Audio', 'headphones', '#3b2e5a', online, 4, 'Headphones you forget you wear.'],
      ['Lens Loft', 'camera', '#27323a', both, 3, 'Cameras, new and well loved.'],
      ['Second Orbit', 'cellphone', '#156f8f', online, 5, 'Phones with a second life and a warranty.'],
      ['Arcade Alley', 'controller-classic', '#5a2a9c', both, 3.5, 'Games old enough to be new again.'],
      ['Circuit Orchard', 'chip', '#197a6b', online, 2.5, 'Parts for people who build things.'],
    ],
  },
  Travel: {
    category: 'Travel',
    boostRate: 0,
    shops: [
      ['Skylark Air', 'airplane', '#1766b5', online, 2, 'Sixty cities, one carry-on included.'],
      ['Driftwood Hotels', 'umbrella-beach', '#c77f4a', both, 6, 'Small hotels, large breakfasts.'],
      ['Roamline Trains', 'train', '#12504a', online, 3, 'The slow way that gets there first.'],
      ['Summit Cabins', 'cabin-a-frame', '#51613b', online, 7, 'A stove, a lake and no reception.'],
      ['Blue Gull Ferries', 'ferry', '#1f5f99', both, 4, 'Islands by lunchtime.'],
      ['Pebble Car Hire', 'car-side', '#4f5d75', both, 5, 'Keys in five minutes.'],
      ['Wanderkit', 'bag-suitcase', '#b0413e', online, 9, 'Luggage that closes.'],
    ],
  },
  'Beauty & wellness': {
    category: 'Beauty and wellness',
    boostRate: 25,
    shops: [
      ['Rosewater Row', 'lipstick', '#c2385f', both, 8, 'Color for the face, kind to the skin.'],
      ['Still Lake Spa', 'spa', '#3f8f86', inStore, 10, 'An hour in which nobody can reach you.'],
      ['Bristle & Foam', 'razor-double-edge', '#34495e', online, 7.5, 'A closer shave for less.'],
      ['Sunday Skin', 'bottle-tonic', '#d98e73', online, 12, 'Five bottles, not fifty.'],
      ['Peppermint Pharmacy', 'mortar-pestle', '#1f8a5b', both, 2, 'Open late, glad to explain.'],
      ['Calm Anchor Yoga', 'meditation', '#6a5a8c', both, 6, 'Mats, classes and a deep breath.'],
    ],
  },
  'Sports & outdoors': {
    category: 'Sporting goods',
    boostRate: 25,
    shops: [
      ['Trail & Tent', 'tent', '#3f6b35', both, 4.5, 'Everything for a night outside.'],
      ['High Cairn Supply', 'image-filter-hdr', '#44617b', both, 5, 'Ropes, boots and weather advice.'],
      ['Iron Otter Gym', 'kettlebell', '#2a2f35', inStore, 6, 'Heavy things, friendly people.'],
      ['Velo Barn', 'bicycle', '#c0392b', both, 4, 'Bikes built while you have a coffee.'],
      ['Tide & Board', 'surfing', '#0f7c90', both, 7, 'Boards, suits and the tide table.'],
      ['Corner Kick', 'soccer', '#1e8449', both, 5.5, 'Kit for Sunday heroes.'],
      ['Snowline Ski', 'ski', '#2e86c1', both, 6.5, 'Rent, buy, fall, repeat.'],
    ],
  },
  'Books, toys & music': {
    category: 'Books and hobbies',
    boostRate: 25,
    shops: [
      ['Night Owl Books', 'owl', '#4b2e83', online, 8, 'Stories that keep you up.'],
      ['Paper Lighthouse', 'lighthouse', '#a93226', online, 6, 'Cards, pens and very good paper.'],
      ['Wooden Whale Toys', 'toy-brick', '#e1a100', both, 7, 'Toys that survive the little brother.'],
      ['Button Bear', 'teddy-bear', '#9a6338', online, 8, 'Bears with names and opinions.'],
      ['Strum & Hollow', 'guitar-acoustic', '#6e2c1b', both, 4, 'Guitars on the wall, please touch.'],
      ['Puzzle Attic', 'puzzle', '#20639b', online, 9, 'A thousand pieces, all of them there.'],
      ['Wet Paint Art Supply', 'palette', '#bb3e7c', both, 5, 'Brushes for masters and for Mondays.'],
    ],
  },
  Entertainment: {
    category: 'Entertainment',
    boostRate: 25,
    shops: [
      ['Red Curtain Cinemas', 'popcorn', '#a31621', inStore, 8, 'Twelve screens and real butter.'],
      ['Starlight Bowling', 'bowling', '#2c2a6b', inStore, 6, 'Shoes included, dignity optional.'],
      ['Encore Tickets', 'ticket', '#d35400', online, 3, 'Front row, or near enough.'],
      ['Ferris Point Park', 'ferris-wheel', '#c2417c', inStore, 5, 'Eleven rides and a pier.'],
      ['Balloon Parade', 'balloon', '#d0312d', online, 10, 'Parties in a box.'],
    ],
  },
  Pets: {
    category: 'Pet supplies',
    boostRate: 25,
    shops: [
      ['Good Biscuit', 'dog-side', '#a0622d', both, 6, 'For dogs who have been very good.'],
      ['Whisker & Co-op', 'cat', '#5b4a8a', online, 7, 'Run by people, owned by cats.'],
      ['Paw Meadow', 'paw', '#3d8b6d', both, 5, 'Food, beds and a vet on Fridays.'],
      ['Little Reef', 'fishbowl', '#0e7490', inStore, 4, 'Fish, and how to keep them.'],
    ],
  },
  'On the road': {
    category: 'Gas stations',
    boostRate: 0,
    shops: [
      ['Milepost Fuel', 'gas-station', '#d1380f', inStore, 1.5, 'Fuel, air and a clean window.'],
      ['Torque & Tread', 'tire', '#2f3640', inStore, 3, 'Four new tires by lunch.'],
      ['Bubble Lane', 'car-wash', '#2196a6', inStore, 7, 'Your car, but shiny.'],
      ['Uber', 'taxi', '#1f1f23', online, 2, 'A ride when you need one.'],
    ],
  },
  'One card for all': {
    category: 'Department stores',
    boostRate: 0,
    shops: [
      ['Marigold & Main', 'store', '#d4780a', both, 4, 'Five floors, one list.'],
      [
        'Anywhere Prepaid Card',
        'credit-card-chip',
        '#26408b',
        online,
        0.5,
        'Spend it wherever cards are taken.',
      ],
      ['Thimble & Twine', 'content-cut', '#96445f', inStore, 5, 'Fabric, buttons and time well spent.'],
      ['Desk & Dozen', 'briefcase', '#3a4750', online, 3, 'Office things for very small offices.'],
    ],
  },
};

/** Names the pictures of a shop or a collection. */
export const slugOf = (name: string) =>
  name
    .toLowerCase()
    .replaceAll(/[^a-z]+/g, '-')
    .replace(/-$/, '');

/** A shop as the list above names it, with its shelf. */
export const shopList = Object.entries(shelves).flatMap(([shelf, { category, boostRate, shops }]) =>
  shops.map(([name, mark, color, type, rate, description]) => ({
    shelf,
    category,
    boostRate,
    name,
    mark,
    color,
    type,
    rate,
    description,
    slug: slugOf(name),
  })),
);

/**
 * Derived from the value, so a field added in the map above appears here without a second edit,
 * and one removed there breaks its users at compile time. The row's kind is called `type` from
 * here on. For example, the row of Whisker & Co-op becomes an entry with shelf "Pets", category
 * "Pet supplies", boostRate 25, rate 7, type "ONLINE" and slug "whisker-co-op": the signs and
 * spaces between two words shrink to a single dash, while the hyphen in the name stays one.
 */
export type ListedShop = (typeof shopList)[number];

/**
 * Read from `shelves` and not gathered from shopList, so each name comes once, and a shelf whose
 * `shops` were empty would still be named here though no entry of shopList points to it. The order
 * is that in which the keys are written, from "Coffee & treats" to "One card for all". JavaScript
 * promises this for names like these, but a key that is a whole number, such as "24", would jump
 * to the front here and in shopList alike.
 */
export const shelfNames = Object.keys(shelves);
