import { showAlert } from '@/api/alerts';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { logToServer } from '@/api/logger';
import { LOCAL_APP_VERSION } from '@/constants/appConstants';
import { ZeltoNotificationLevel } from '@/constants/appEnums';

/** Leaves one record in the log, which adds the facts about the phone, and tells the member how it went. */
export async function reportBug(route: string): Promise<void> {
  riskifiedLogRequest(RISKIFIED_ACTION.REPORT_ISSUE);
  const answer = await logToServer('Bug report', undefined, { appVersion: LOCAL_APP_VERSION, route });
  showAlert(
    answer
      ? {
          level: ZeltoNotificationLevel.SUCCESS,
          message: 'Thank you! Your report helps us make Zelto better.',
        }
      : {
          level: ZeltoNotificationLevel.DANGER,
          message: 'Your report could not be sent. Please try again later.',
        },
  );
}
