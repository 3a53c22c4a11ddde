/** Fixed texts of layouts pass through here; the application puts its language table in place. */
export const captions = {
  translate(text: string): string {
    return text;
  },
};
