/*
 * Checks that SecondTry draws its children anew after a passing failure, and hands a lasting one
 * to the boundary around it. Each case sets the shared counter before it renders, and the list
 * throws until that is used up.
 */
import { render, screen } from '@testing-library/react-native';
import { Component, type ReactNode } from 'react';
import { Text } from 'react-native';
import { SecondTry } from './SecondTry';
import '../../../sandbox/patience';

class Page extends Component<{ children: ReactNode }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override render() {
    return this.state.hasFailed ? <Text>Whoops</Text> : this.props.children;
  }
}

/** How often it still fails. React itself draws twice before it gives up. */
const failing = { runs: 0 };

function List() {
  // From 2 it falls to 1 and 0, which throw, then to -1, which draws; infinity never runs out.
  failing.runs -= 1;
  if (failing.runs >= 0) throw new Error('not enough layouts');
  return <Text>The list</Text>;
}

test.each([
  ['a moment', 2, 'The list'],
  ['ever', Number.POSITIVE_INFINITY, 'Whoops'],
])('a list that fails for %s', async (_howLong, runs, seen) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  failing.runs = runs;
  await render(
    <Page>
      <SecondTry>
        <List />
      </SecondTry>
    </Page>,
  );
  await screen.findByText(seen);
});
