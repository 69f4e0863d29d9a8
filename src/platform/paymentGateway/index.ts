import { record } from '../standIns/script';
import type { PaymentGateway } from './types';

export const paymentGateway: PaymentGateway = {
  setup: async () => record('paymentGateway', 'setup'),
};
