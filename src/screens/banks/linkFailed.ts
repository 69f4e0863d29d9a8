/**
 * Holds the title and text for a bank link that failed.
 */
export const linkFailed = {
  title: 'There was an error linking your bank',
  text: 'Our system is currently experiencing an issue. Please try again later.',
};
