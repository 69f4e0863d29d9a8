export interface PictureSize {
  width: number;
  height: number;
}

/** What of a picture is kept, in its own pixels. */
export interface CropSquare extends PictureSize {
  originX: number;
  originY: number;
}

/** How the picture lies under a window of `side` points: moved out of the middle, and larger than needed by `zoom`. */
export interface Placement {
  side: number;
  zoom: number;
  x: number;
  y: number;
}

/** The picture's size on the screen: at zoom 1 it just fills the window. */
export function shownSize({ width, height }: PictureSize, side: number, zoom: number): PictureSize {
  'worklet';
  const scale = (side / Math.min(width, height)) * zoom;
  return { width: width * scale, height: height * scale };
}

/** Keeps an edge of the picture from coming into the window. */
export function withinPicture(length: number, side: number, offset: number): number {
  'worklet';
  const most = Math.max(0, (length - side) / 2);
  return Math.min(Math.max(offset, -most), most);
}

export function cropSquare(picture: PictureSize, { side, zoom, x, y }: Placement): CropSquare {
  const shown = shownSize(picture, side, zoom);
  const pixelsPerPoint = picture.width / shown.width;
  // Whole pixels, and never one outside the picture: what cuts it would refuse.
  const length = Math.max(1, Math.floor(side * pixelsPerPoint));
  const origin = (all: number, shownLength: number, offset: number) => {
    const start = Math.round(
      ((shownLength - side) / 2 - withinPicture(shownLength, side, offset)) * pixelsPerPoint,
    );
    return Math.min(Math.max(start, 0), all - length);
  };
  return {
    originX: origin(picture.width, shown.width, x),
    originY: origin(picture.height, shown.height, y),
    width: length,
    height: length,
  };
}
