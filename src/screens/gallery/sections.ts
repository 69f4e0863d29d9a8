import { type ComponentType, lazy } from 'react';

/** One page of the gallery. Its code is loaded when it opens, so a broken section leaves the others usable. */
function section(name: string, about: string, load: () => Promise<ComponentType>) {
  return { name, about, Page: lazy(async () => ({ default: await load() })) };
}

/** In the order of the index. `/gallery?section=Colours` opens one directly. */
export const sections = [
  section('Colours', 'The palette, and the scales of the first generation', async () => {
    return (await import('./sections/Colours')).Colours;
  }),
];

export type Section = (typeof sections)[number];
