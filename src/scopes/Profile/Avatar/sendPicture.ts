import { t } from '@/i18n';
import { apiOrigin } from '@/platform/config/settings';
import type { LocalFile } from '@/platform/contracts';
import { fileUpload } from '@/platform/storage/fileUpload';
import { device } from '@/platform/system/device';
import { notificationService } from '@/platform/system/notificationService';

interface Account {
  instanceId: string;
  token: string;
}

/** Android's upload service can fall silent after the last byte: so long after it, the upload counts as done. */
const SILENCE_TIME_LIMIT = 5_000;

/** Sends a new profile picture, and settles once, with the first end. The server also answers for a refused file. */
export async function sendPicture(
  file: LocalFile,
  { instanceId, token }: Account,
  onProgress: (percent: number) => void,
) {
  const hideNotice = notificationService.showWork(t('profile:edition_profile.loading_picture'));
  let hasEnded = false;
  let silence: ReturnType<typeof setTimeout> | undefined;
  try {
    const status = await new Promise<number>((resolve, reject) => {
      const followProgress = (percent: number) => {
        if (hasEnded) return;
        onProgress(percent);
        if (percent === 100 && device.os === 'android')
          silence ??= setTimeout(resolve, SILENCE_TIME_LIMIT, 200);
      };
      const address = `${apiOrigin(instanceId)}/api/Players/profile/me/uploadPicture`;
      const upload = { address, file, field: 'profile-picture', headers: { Authorization: token } };
      fileUpload.send(upload, followProgress).then(resolve, reject);
    });
    if (status !== 200) throw new Error(`Error: Received ${status} HTTP status code`);
  } finally {
    hasEnded = true;
    clearTimeout(silence);
    hideNotice();
  }
}
