export interface FileCache {
  /** Resolves to the address of the local copy. Takes https addresses only and gives up on files that are too big or too slow. */
  downloadPicture(url: string): Promise<string>;
}
