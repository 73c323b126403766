import type { HttpRequest, HttpResponse } from '../facilities/Network';

/** The phone's `fetch` answers with the headers: a body that then stalls would escape every time-out. */
export async function fetchWhole(url: string, request?: HttpRequest): Promise<HttpResponse> {
  const response = await fetch(url, request);
  const body = await response.text();
  const { ok, status, statusText } = response;
  return { ok, status, statusText, text: async () => body, json: async () => JSON.parse(body) };
}
