import fetchRest from '@/api/rest';
import { settings } from '@/constants/settings';

export type DocumentType = 'PASSPORT' | 'DRIVER_LICENSE' | 'GOVERNMENT_ID';

interface Check {
  /** Names what was photographed so far. The backend asks the service for it. */
  jobId: string;
  /** The picture is sharp and shows what it should. */
  accepted: boolean;
}

/** One member's visit to the service that looks at photographed documents. It gets pictures, and no names. */
export class VouchedSession {
  private readonly publicKey: string;
  private jobId: string | null = null;

  constructor(publicKey: string) {
    this.publicKey = publicKey;
  }

  /** Has a photograph looked at. Rejects when there is no answer. */
  async check(picture: string, type: DocumentType | 'SELFIE'): Promise<Check> {
    const response = await fetchRest(`${settings.documentCheckHost}/api/documents/pictures`, {
      method: 'POST',
      cache: 'no-cache',
      headers: {
        'Content-Type': 'application/json',
        'x-public-key': this.publicKey,
        'omit-logging': 'true',
      },
      body: JSON.stringify({ jobId: this.jobId, type, picture }),
    });
    const check: Check = await response.json();
    this.jobId = check.jobId;
    return check;
  }
}
