const beginnings: Record<string, number[]> = {
  jpg: [0xff, 0xd8, 0xff],
  png: [0x89, 0x50, 0x4e, 0x47],
  gif: [0x47, 0x49, 0x46, 0x38],
};

/** By its first bytes: addresses name any ending or none, and an iPhone shows no picture whose ending is wrong. */
export const pictureKind = (bytes: Uint8Array): string | undefined =>
  Object.keys(beginnings).find((kind) => beginnings[kind]?.every((byte, index) => bytes[index] === byte));
