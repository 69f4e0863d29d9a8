/*
 * Joins four sets of resolvers into the social endpoint, building a new service at each call.
 */
import { contacts } from './contacts.ts';
import { posts } from './posts.ts';
import { profiles } from './profiles.ts';
import { graphqlService } from './service.ts';
import { waitlists } from './waitlists.ts';

export const socialGraphql = () => graphqlService('social', [contacts, posts, profiles, waitlists]);
