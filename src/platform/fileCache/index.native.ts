/*
 * Downloads a picture into the cache directory under a random name, then renames it with the
 * ending that its first bytes call for, or `png` when they are unknown.
 */
import { randomUUID } from 'expo-crypto';
import { File, FileMode, Paths } from 'expo-file-system';
import { withLimits } from './limits';
import { pictureKind } from './pictureKind';
import type { FileCache } from './types';

function kindOf(file: File): string | undefined {
  const handle = file.open(FileMode.ReadOnly);
  try {
    return pictureKind(handle.readBytesSync(4));
  } finally {
    handle.close();
  }
}

export const fileCache: FileCache = {
  downloadPicture: (url) =>
    withLimits(url, async (signal, onBytes) => {
      const name = randomUUID();
      const file = new File(Paths.cache, name);
      await File.downloadFileAsync(url, file, {
        signal,
        // The larger number counts, so a file announced with 9 MB is given up at the first report,
        // long before that much has arrived. Without an announced size the bytes written decide.
        onProgress: ({ bytesWritten, totalBytes }) => onBytes(Math.max(bytesWritten, totalBytes)),
      });
      // A small file can end before its first progress report.
      onBytes(file.size);
      file.rename(`${name}.${kindOf(file) ?? 'png'}`);
      return file.uri;
    }),
};
