import { clock } from '../clock/Clock';

export interface HttpCall {
  method?: 'GET' | 'POST';
  /** Text, or a record that is sent as JSON. */
  body?: string | object;
  headers?: Record<string, string>;
  /** "json" unless the answer is wanted as it is. */
  answer?: 'json' | 'text';
}

export interface HttpAnswer {
  done: (answer: unknown) => void;
  failed: (reason: string) => void;
}

/** Sends requests; tests put their own here. */
export const http = {
  send: async (address: string, call: HttpCall): Promise<string> => {
    const { method = 'GET', body, headers } = call;
    const asJson = typeof body === 'object';
    const response = await fetch(address, {
      method,
      headers: asJson ? { 'content-type': 'application/json', ...headers } : headers,
      body: asJson ? JSON.stringify(body) : body,
    });
    if (!response.ok) throw new Error(`status ${response.status}`);
    return response.text();
  },
};

/** Calls an address; exactly one of the two handlers runs, with a later frame. */
export function request(address: string, call: HttpCall, answer: HttpAnswer): void {
  http
    .send(address, call)
    .then((text) => (call.answer === 'text' ? text : (JSON.parse(text) as unknown)))
    .then(
      (result) => clock.post(() => answer.done(result)),
      (error: unknown) =>
        clock.post(() => answer.failed(error instanceof Error ? error.message : String(error))),
    );
}
