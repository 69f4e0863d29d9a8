import { startNewSession } from '@/api/sessionState';

/**
 * What the member still waits for would be asked for again and again, and the tests never end. A sandbox of the file's own stops only
 * after this: what that cuts off belongs to a session that is over.
 */
afterAll(startNewSession);
