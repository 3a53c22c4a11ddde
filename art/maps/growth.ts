/** A kind of thing that stands in a region. */
export interface Growth {
  name: string;
  weight: number;
  color?: string;
  second?: string;
}

export const grows = (name: string, weight: number, color?: string, second?: string): Growth => ({
  name,
  weight,
  color,
  second,
});
