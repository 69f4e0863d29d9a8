/** Outlines that show a box's edges while one works on a screen. */
export const debugOutlines = {
  border: {
    red: { borderWidth: 1, borderColor: '#ff0000' },
    yellow: { borderWidth: 1, borderColor: '#fff000' },
    blue: { borderWidth: 1, borderColor: '#0000FF' },
  },
};
