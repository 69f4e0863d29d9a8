/** The picture source for PNG data, as the backend sends bank logos. */
export function base64Image(data: string | null | undefined): { uri: string } | null {
  return data ? { uri: `data:image/png;base64,${data}` } : null;
}
