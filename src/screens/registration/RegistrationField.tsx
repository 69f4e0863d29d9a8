import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useIsFocused, useNavigation } from '@/hooks/app/navigationHooks';
import { registerUser } from '@/hooks/registration/registerUser';
import { userErrorHandler } from '@/hooks/registration/registrationErrors';
import { NavigationService } from '@/navigation/NavigationService';
import type { RegistrationObject, RegistrationStep } from '@/store/slices/registration';
import { type RootState, store } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { isError } from '@/utils/records';
import { type PageLook, RegistrationPageTemplate } from './RegistrationPageTemplate';

interface Props extends PageLook {
  /** The step's route. */
  name: RegistrationStep;
  /** Resolves to the answer to keep, or to what is wrong with it; a thrown error counts the same. */
  beforeDispatch?: () => Promise<unknown>;
}

const accept = async () => undefined;

/** What all sign-up steps do alike: check the answer, keep it and go on, or show what is wrong. */
export function RegistrationField({ name, beforeDispatch = accept, ...look }: Props) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const dispatch = useDispatch();
  const { screens, error, nextRoute } = useSelector(({ registration }: RootState) => registration);
  const [isRunning, setIsRunning] = useState(false);
  const running = useRef<Promise<boolean>>(undefined);
  const isSignedUp = useRef(false);

  useEffect(() => {
    if (!isFocused) return;
    dispatch({ type: 'SET_REGISTRATION_KEY', newIndex: screens.indexOf(name) });
    // The account exists, and its answers are gone: whoever returns from a later screen can only sign in.
    if (isSignedUp.current) void NavigationService.reset('Entry');
  }, [isFocused]);

  const openNext = () => {
    const next = screens[screens.indexOf(name) + 1];
    // Whoever has gone back in the meantime is not dragged along.
    if (next && navigation.isFocused()) navigation.navigate(next);
  };

  async function attempt(work: () => Promise<void>): Promise<boolean> {
    setIsRunning(true);
    try {
      await work();
      return true;
    } catch (failure) {
      userErrorHandler(failure, dispatch, (route) => navigation.navigate(route, undefined, { pop: true }));
      return false;
    } finally {
      running.current = undefined;
      setIsRunning(false);
    }
  }

  /** A second press joins the first. */
  function run(work: () => Promise<void>): Promise<boolean> {
    running.current ??= attempt(work);
    return running.current;
  }

  const goOn = async () => {
    const isKept = await run(async () => {
      const answer = await beforeDispatch();
      if (isError(answer)) throw answer;
      const newRegistrationFields: RegistrationObject = answer ?? {};
      dispatch({ type: 'SET_REGISTRATION_FIELD', newRegistrationFields });
      if (!store.getState().registration.nextRoute) dispatch({ type: 'POP_ERROR' });
      // A refer code leads to the agreement first.
      if (!newRegistrationFields.referralCode) openNext();
    });
    return isKept && navigation.isFocused();
  };

  const signUp = () =>
    run(async () => {
      const failure = await registerUser();
      if (failure) throw failure;
      isSignedUp.current = true;
    });

  const isErrorHere = isFocused && (!nextRoute || nextRoute === name);
  return (
    <RegistrationPageTemplate
      {...look}
      isBusy={isRunning || !isFocused}
      isRunning={isRunning}
      error={isErrorHere ? error : undefined}
      onDismissError={() => dispatch({ type: 'POP_ERROR' })}
      goOn={goOn}
      signUp={signUp}
      skip={openNext}
    />
  );
}
