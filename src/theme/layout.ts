/** Style fragments for alignment; "h" and "v" are the screen's axes, whatever the flex direction. */
export const layout = {
  center: { justifyContent: 'center', alignItems: 'center' },
  vCenter: { justifyContent: 'center' },
  row: {
    init: { flexDirection: 'row' },
    hCenter: { justifyContent: 'center' },
    vCenter: { alignItems: 'center' },
    reverse: { flexDirection: 'row-reverse' },
  },
  column: {
    init: { flexDirection: 'column' },
    hCenter: { alignItems: 'center' },
    vCenter: { justifyContent: 'center' },
    reverse: { flexDirection: 'column-reverse' },
  },
  absolute: { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0 },
  /**
   * A picture behind what stands in the same frame. Phones take '100%' of a frame without its padding, and a packaged
   * picture brings a size of its own, which would win over the edges.
   */
  cover: { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0, width: 'auto', height: 'auto' },
} as const;
