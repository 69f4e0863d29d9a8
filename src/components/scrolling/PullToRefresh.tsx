/** For a scroll view's `refreshControl`: pulled down at its top, the page loads anew. */
export { RefreshControl as PullToRefresh } from 'react-native';
