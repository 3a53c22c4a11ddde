import type { ServerResponse } from 'node:http';

/** Pages of other addresses may ask too: who they are they show by keys, never by cookies. */
const HEADERS = {
  'content-type': 'application/json; charset=utf-8',
  'access-control-allow-origin': '*',
  'cache-control': 'no-store',
};

export async function sendJson(response: ServerResponse, content: unknown): Promise<void> {
  try {
    const body = JSON.stringify(await content);
    response.writeHead(200, HEADERS).end(body);
  } catch (error) {
    console.error(error);
    response.writeHead(500).end();
  }
}
