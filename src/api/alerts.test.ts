import { store } from '@/store/store';
import { hideAlert, showAlert } from './alerts';

test('one alert shows at a time, and hiding clears the one that shows', () => {
  const shown = () => store.getState().alerts.alert?.message;
  showAlert({ message: 'first' });
  showAlert({ message: 'second' });
  expect(shown()).toBe('second');
  hideAlert();
  hideAlert();
  expect(shown()).toBeUndefined();
});
