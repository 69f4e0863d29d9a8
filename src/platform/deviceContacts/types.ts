export interface AddressBookEntry {
  recordID: string;
  givenName?: string;
  familyName?: string;
  phoneNumbers: { label?: string; number: string }[];
  emailAddresses: { label?: string; email: string }[];
}

export interface DeviceContacts {
  /** The whole address book without pictures. Rejects without the permission. */
  readAll(): Promise<AddressBookEntry[]>;
}
