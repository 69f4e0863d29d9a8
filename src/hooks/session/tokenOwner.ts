import { tokenPayload } from '@/api/tokens';

/** The id of the member for whom the server issued a token; nothing for one that cannot be read. */
export function tokenOwner(token: string): string | undefined {
  try {
    const { user_id: userId } = tokenPayload(token);
    return typeof userId === 'string' ? userId : undefined;
  } catch {
    return undefined;
  }
}
