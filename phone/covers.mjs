/** The system's own questions, sheets and pages lie over the app, and each system tells the app so. */
const covering =
  /^(request\w*Permission|createEventInCalendar|launchImageLibrary|sendSMS|compose|authenticate|requestAsync$|logInWith|signIn$)/;

/**
 * Android sends the app to the background, an iPhone only makes it inactive. Either way the app hears that the member is back
 * before it hears what they have answered.
 */
export const createCover = (platform, tell) => {
  const away = platform === 'android' ? 'background' : 'inactive';
  const ask = async (call) => {
    await null;
    tell('appStateDidChange', { app_state: away });
    try {
      return await call();
    } finally {
      tell('appStateDidChange', { app_state: 'active' });
    }
  };
  return (name, call) => (covering.test(name) ? ask(call) : call());
};
