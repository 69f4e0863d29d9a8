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
  section('Buttons', 'The current family: pills, circles, labels and steppers', async () => {
    return (await import('./sections/Buttons')).Buttons;
  }),
  section('First-generation buttons', 'In 42 colour themes', async () => {
    return (await import('./sections/FirstButtons')).FirstButtons;
  }),
  section('Labels', 'Badges in theme and status colours', async () => {
    return (await import('./sections/Labels')).Labels;
  }),
  section('Avatars', 'Members, merchants and their initials', async () => {
    return (await import('./sections/Avatars')).Avatars;
  }),
  section('Progress', 'Bars and rings', async () => {
    return (await import('./sections/Progress')).Progress;
  }),
  section('Waiting and panels', 'Spinners, loaders, notices and check lists', async () => {
    return (await import('./sections/Waiting')).Waiting;
  }),
  section('Pages', 'The page frame, cards, dividers and tabs', async () => {
    return (await import('./sections/Pages')).Pages;
  }),
];

export type Section = (typeof sections)[number];
