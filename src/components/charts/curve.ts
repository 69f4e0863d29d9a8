/** The slopes of the smoothest curve through evenly spaced points, which runs out straight at both ends. */
function slopes(values: readonly number[]): number[] {
  const last = values.length - 1;
  const at = (index: number) => values[Math.min(Math.max(index, 0), last)] ?? 0;
  // One equation a point: its slope, and those of its neighbours. Solved down the list, then up.
  const shares: number[] = [];
  const sums: number[] = [];
  for (let index = 0; index <= last; index++) {
    const own = (index === 0 || index === last ? 2 : 4) - (shares[index - 1] ?? 0);
    shares.push(1 / own);
    sums.push((3 * (at(index + 1) - at(index - 1)) - (sums[index - 1] ?? 0)) / own);
  }
  for (let index = last - 1; index >= 0; index--) {
    sums[index] = (sums[index] ?? 0) - (shares[index] ?? 0) * (sums[index + 1] ?? 0);
  }
  return sums;
}

export interface Frame {
  left: number;
  width: number;
  top: number;
  bottom: number;
}

/** Where each value stands, from the smallest on the frame's floor to the largest at its top. */
export function heightsIn({ top, bottom }: Frame, values: readonly number[]): number[] {
  const least = Math.min(...values);
  const range = Math.max(...values) - least;
  return values.map((value) => bottom - (range ? ((value - least) / range) * (bottom - top) : 0));
}

/** The outline of the area under a curve through all values. */
export function areaPath(frame: Frame, values: readonly number[]): string {
  if (values.length < 2) return '';
  const heights = heightsIn(frame, values);
  const steep = slopes(heights);
  const step = frame.width / (values.length - 1);
  // Before a steep rise the smoothest curve dips, which must not show under the floor.
  const onFloor = (y: number) => Math.min(y, frame.bottom).toFixed(2);
  const x = (place: number) => (frame.left + place * step).toFixed(2);
  const curves = heights.slice(1).map((y, place) => {
    const start = (heights[place] ?? 0) + (steep[place] ?? 0) / 3;
    const end = y - (steep[place + 1] ?? 0) / 3;
    return `C${x(place + 1 / 3)} ${onFloor(start)} ${x(place + 2 / 3)} ${onFloor(end)} ${x(place + 1)} ${onFloor(y)}`;
  });
  const floor = frame.bottom.toFixed(2);
  return `M${x(0)} ${floor}V${onFloor(heights[0] ?? 0)}${curves.join('')}V${floor}Z`;
}
