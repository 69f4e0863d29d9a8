/**
 * Shares one side inset and the page sizes between lists.
 */
export const networkScreenConstants = {
  contentHorizontalPadding: '5%',
  myInvitestPerPage: 25,
  fullNetworkPerPage: 25,
} as const;
