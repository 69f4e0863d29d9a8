export interface PickedPicture {
  uri: string;
  /** In pixels, the picture standing upright. */
  width: number;
  height: number;
}

export interface PictureArea {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

export interface PicturePicker {
  /** One photo of the member's choice, or null when they chose none. Rejects when the photo cannot be read. */
  pick(): Promise<PickedPicture | null>;
  /**
   * A part of it as a small JPEG for an upload, `side` pixels wide and high. It is encoded anew, so that nothing else of the
   * file goes along, such as where the photo was taken.
   */
  cut(picture: PickedPicture, area: PictureArea, side: number, name: string): Promise<Blob>;
}
