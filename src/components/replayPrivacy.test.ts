/*
 * Compiles React Native's own table of view attributes with Babel, as Metro would for each phone
 * system, and looks for the privacy mark in the result.
 */
import { transformFileSync } from '@babel/core';
import { replayPrivate } from './replayPrivacy';

const settings = { EXPO_PUBLIC_SESSION_REPLAY_ORG: '1', SESSION_REPLAY_VERSION: '1.41.0' };
const { env } = process;
beforeEach(() => {
  // A copy, so that the original can be put back untouched.
  process.env = { ...env, ...settings };
});
afterEach(() => {
  process.env = env;
});

test.each(['ios', 'android'])(
  'on %s a build with session replay hands the privacy mark on to it',
  (platform) => {
    const table = require.resolve(`react-native/Libraries/NativeComponent/BaseViewConfig.${platform}.js`);
    const caller = { name: 'metro', platform };
    const built = transformFileSync(table, { caller });
    // Takes the first key, so `fsClass` must stay first in `replayPrivate`.
    const [mark = ''] = Object.keys(replayPrivate);
    expect(built?.code?.includes(`${mark}:true`)).toBe(true);
  },
);
