import { contacts } from './contacts.ts';
import { posts } from './posts.ts';
import { profiles } from './profiles.ts';
import { graphqlService } from './service.ts';

export const socialGraphql = () => graphqlService('social', [contacts, posts, profiles]);
