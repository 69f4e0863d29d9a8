export interface ContactMethod {
  formatted?: string;
}
/** A person of the phone's address book, with what the backend knows about them. */
export interface DeviceContact {
  recordID: string;
  name?: string;
  contactMethods?: ContactMethod[];
  userExists?: boolean | null;
  sharedByCount?: number | null;
  contactInvited?: boolean | null;
}
