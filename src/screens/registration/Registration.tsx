import { useEffect } from 'react';
import { Loader } from '@/components/panels/Loader';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { updates } from '@/platform/updates';
import type { RegistrationObject } from '@/store/slices/registration';
import { store } from '@/store/store';
import { isOfSomebodyElse, planSteps, undisputed } from './steps';

export interface RegistrationParams {
  isSocialAuth?: boolean;
  /** What a social provider told. It holds credentials, and is gone from the history as soon as the steps open. */
  socialAuthObject?: RegistrationObject;
  emailSignUp?: boolean;
}

/** Where every sign-up starts, and where an interrupted one goes on. */
export function Registration() {
  const navigation = useNavigation();
  const { isSocialAuth, socialAuthObject = {}, emailSignUp } = useRoute<'Registration'>().params ?? {};

  useEffect(() => {
    // Until the home page has been reached.
    updates.forbidRestart();
    if (
      isSocialAuth &&
      isOfSomebodyElse(store.getState().registration.registrationObject, socialAuthObject)
    ) {
      store.dispatch({ type: 'RESET_REGISTRATION' });
    }
    const { registrationObject: answers, socialAuth, nextRoute } = store.getState().registration;
    const isInvited = !!store.getState().attribution.referralId;
    const isSocial = !emailSignUp && (!!isSocialAuth || socialAuth);

    // What went wrong before an interruption is old news, but for an expired invitation: its place is still empty.
    if (isInvited || nextRoute !== 'REGReferralCode') store.dispatch({ type: 'POP_ERROR' });
    if (isSocialAuth) store.dispatch({ type: 'SOCIAL_AUTH', socialAuthObject });
    if (emailSignUp) {
      store.dispatch({ type: 'EMAIL_AUTH' });
      store.dispatch({ type: 'RESET_SCREENS' });
    }
    const { newScreens, resumeAt } = planSteps({
      steps: store.getState().registration.screens,
      // As they were before the provider's profile came in: what it fills in is still shown to the person.
      answers: undisputed(answers, socialAuthObject),
      isSocial,
      isInvited,
    });
    store.dispatch({ type: 'SET_SCREENS', newScreens });
    const routes = (['Entry', ...newScreens.slice(0, resumeAt + 1)] as const).map((name) => ({ name }));
    navigation.reset({ index: routes.length - 1, routes });
  }, []);

  return <Loader />;
}
