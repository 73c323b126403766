import type { Subscription } from '../Subscription';

export interface HttpRequest {
  method?: 'GET' | 'POST' | 'PUT';
  headers?: Record<string, string>;
  body?: string;
  signal?: AbortSignal;
}

export interface HttpResponse {
  /** The status is from 200 to 299. */
  readonly ok: boolean;
  readonly status: number;
  readonly statusText: string;
  text(): Promise<string>;
  json(): Promise<unknown>;
}

export interface Network {
  /** Answers when the whole body is there, and has no time-out. Rejects when no answer can come. */
  fetch(url: string, request?: HttpRequest): Promise<HttpResponse>;
  isConnected(): Promise<boolean>;
  /** Hears of changes only, and may hear the same state twice. */
  addListener(listener: (isConnected: boolean) => void): Subscription;
}
