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
} as const;
