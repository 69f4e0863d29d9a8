import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';

/** The sheet for a contact with several numbers or addresses, which `useInviteContact` opens. */
export function useInviteSheet() {
  const dispatch = useDispatch();
  const { shouldShowModal, inviteTarget: target } = useSelector(
    ({ contacts }: RootState) => contacts.inviteContactModal,
  );
  // The sheet keeps its content while it slides away.
  const [inviteTarget, setInviteTarget] = useState(target);
  if (target && target !== inviteTarget) setInviteTarget(target);
  const close = () => dispatch({ type: 'SET_INVITE_CONTACT_MODAL', shouldShowModal: false });
  // A notification can take the page away with the sheet open. The next visit starts without it.
  useEffect(() => () => void close(), []);
  return { isVisible: shouldShowModal, inviteTarget, close };
}
