/**
 * Painters expect their stops in ascending order and draw a hard band otherwise; one gradient of the tables is
 * stored in descending order.
 */
export function sortedStops(colors: string[], locations: number[]) {
  const stops = colors
    .map((color, index) => ({ color, location: locations[index] ?? 1 }))
    .sort((one, other) => one.location - other.location);
  return { colors: stops.map((stop) => stop.color), locations: stops.map((stop) => stop.location) };
}

/** The ends of a gradient at an angle, in fractions of the box: 0 degrees is upwards, 90 to the right. */
export function gradientLine(degrees: number) {
  const radians = (degrees * Math.PI) / 180;
  const across = Math.sin(radians);
  const down = -Math.cos(radians);
  // Long enough for the first and last colour to reach the corners.
  const half = (Math.abs(across) + Math.abs(down)) / 2;
  const at = (sign: number) => ({ x: 0.5 + sign * across * half, y: 0.5 + sign * down * half });
  return { start: at(-1), end: at(1) };
}
