/** What the client hands to the network. */
export type Sent =
  | { kind: 'connect'; link: number; address: string; protocols: string[] }
  | { kind: 'frame'; link: number; text: string }
  | { kind: 'close'; link: number }
  | { kind: 'call'; call: number; address: string };

/** What the network hands to the client. A call without a text has failed. */
export type Arrived =
  | { kind: 'open' | 'closed'; link: number }
  | { kind: 'frame'; link: number; text: string }
  | { kind: 'answer'; call: number; text: string | undefined };

/** Brings the services to the client's time, delivers what was sent, and gives all that comes of it. */
export type Exchange = (now: number, sent: Sent[]) => Promise<Arrived[]>;
