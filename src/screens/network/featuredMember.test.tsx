/*
 * Checks which links a member's story shows, and that the page closes itself when it is opened
 * without one.
 */
import { screen } from '@testing-library/react-native';
import { Blank, history, leaveApp, open, renderRoutes } from '../../../sandbox/appRoutes';
import { FeaturedMembersDetails } from './FeaturedMembersDetails';

afterEach(leaveApp);

const openStory = async (params?: object) => {
  await renderRoutes({ Home: Blank, FeaturedMemberDetails: FeaturedMembersDetails });
  await open('FeaturedMemberDetails', params);
};

// Of the five addresses the two with https become links; the empty one, the `javascript:` one and
// the plain http one do not. The colour is a name that plain objects inherit, which the page has
// to survive.
test('a member’s story offers the channels that are safe to open', async () => {
  await openStory({
    data: {
      name: 'Greta',
      color: 'toString',
      websiteUrl: 'https://greta.test',
      youtubeUrl: '',
      facebookUrl: 'javascript:alert(1)',
      twitterUrl: 'http://greta.test',
      instagramUrl: 'https://pictures.test/greta',
      memberContent: [{ iconName: 'Bell', title: 'Today' }],
    },
  });
  expect(screen.getAllByRole('link')).toHaveLength(2);
  expect(screen.getByText('View website')).toBeOnTheScreen();
  expect(screen.getByText('View Instagram page')).toBeOnTheScreen();
  expect(screen.getByText('Today')).toBeOnTheScreen();
});

test('without a story there is nothing to stay for', async () => {
  await openStory();
  expect(history()).toEqual(['Home']);
});
