export interface ContactMethod {
  /** The address book's own label. */
  label?: string | null;
  /** One of the two. */
  number?: string;
  email?: string;
  /** The normalised number or address. Its hash is all that leaves the phone. */
  formatted?: string;
}

/** Somebody in the phone's address book. The last three fields come from the backend. */
export interface DeviceContact {
  recordID: string;
  name?: string;
  contactMethods?: ContactMethod[];
  /** The contact is a member. */
  userExists?: boolean | null;
  /** How many members have this contact. */
  sharedByCount?: number | null;
  contactInvited?: boolean | null;
}
