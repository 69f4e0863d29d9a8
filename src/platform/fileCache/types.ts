export interface FileCache {
  /** Resolves to a file path. Takes https addresses only and gives up on files that are too big or too slow. */
  download(url: string, extension: string): Promise<string>;
}
