import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import { withLimits } from './limits';
import type { FileCache } from './types';

export const fileCache: FileCache = {
  download: (url, extension) =>
    withLimits(url, async (signal, onBytes) => {
      const target = new File(Paths.cache, `${randomUUID()}.${extension}`);
      const file = await File.downloadFileAsync(url, target, {
        signal,
        onProgress: ({ bytesWritten, totalBytes }) => onBytes(Math.max(bytesWritten, totalBytes)),
      });
      // A small file can end before its first progress report.
      onBytes(file.size);
      return file.uri;
    }),
};
