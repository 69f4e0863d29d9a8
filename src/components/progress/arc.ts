/** The line down the middle of a ring's thickness, clockwise from `startAngle` (0 is the top), as an SVG path. */
export function arcPath(size: number, thickness: number, startAngle: number, sweep: number) {
  const centre = size / 2;
  const radius = centre - thickness / 2;
  const at = (angle: number) => {
    const x = centre + radius * Math.sin(angle);
    const y = centre - radius * Math.cos(angle);
    return `${round(x)} ${round(y)}`;
  };
  // Two halves: an arc command can neither close a circle nor tell a small arc from a large one by itself.
  const arcTo = (angle: number) => `A ${round(radius)} ${round(radius)} 0 0 1 ${at(angle)}`;
  return `M ${at(startAngle)} ${arcTo(startAngle + sweep / 2)} ${arcTo(startAngle + sweep)}`;
}

const round = (length: number) => Math.round(length * 1000) / 1000;

/** How far down the box an arc from the top reaches, as a fraction of the box. */
export function arcDepth(size: number, thickness: number, sweep: number) {
  if (sweep >= Math.PI) return 1;
  const outer = size / 2;
  const inner = outer - thickness;
  const cosine = Math.cos(sweep);
  return (outer - (cosine > 0 ? inner : outer) * cosine) / size;
}
