import { configure } from '@testing-library/react-native';

/** A second, which is what a test waits otherwise, is not enough for a request on a busy machine. */
configure({ asyncUtilTimeout: 10_000 });
