/** The menu's fixed entries, in their order. */
export const drawerRoutes = [
  { title: 'My gift cards', subtitle: 'Access gift cards', navigation: { routeName: 'MyCards' } },
  {
    title: 'Funding sources',
    subtitle: 'Manage funding sources',
    navigation: { routeName: 'AccountsAndCards' },
  },
  {
    title: 'Account settings',
    subtitle: 'Account info, notification settings',
    navigation: { routeName: 'AccountSettings' },
  },
  {
    title: 'Privacy and security',
    subtitle: 'Privacy, security settings',
    navigation: { routeName: 'PrivacyAndSecurity' },
  },
];
