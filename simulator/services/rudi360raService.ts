/** A stand-in for the 360 Reality Audio service: profiles from photos, and the files that it publishes. */

import { RUDI_360RA_SERVICE } from '../../src/Content/rudi360ra';
import { fromBase64, toBase64, toBytes } from '../phone/fileSystem';
import type { WebReply, WebRequest, WebService } from '../phone/internet';
import { md5Of } from '../phone/md5Of';
import type { PhoneCore } from '../phone/PhoneCore';
import { RUDI_360RA_KEY } from '../phone/PhoneState';
import { serviceListFiles } from './musicServiceList';

/** What the service remembers of one phone. */
interface Account {
  calculations: Array<{ profile: Uint8Array; queriesLeft: number }>;
  uploads: Map<string, Uint8Array>;
}

interface Visit extends Account {
  phone: PhoneCore;
  body: WebRequest['body'];
}

const accounts = new WeakMap<PhoneCore, Account>();

const NOT_FOUND: WebReply = { status: 404 };
const json = (value: object, status = 200): WebReply => ({ status, body: JSON.stringify(value) });
const file = (body: WebReply['body']): WebReply =>
  body ? { status: 200, body, isSmall: true } : NOT_FOUND;

/** The Base64 of the first bytes of a PNG and of a JPEG. */
const PICTURE = /^(iVBORw0KGg|\/9j\/)/;

function photoOf(text: unknown): Uint8Array {
  if (typeof text !== 'string' || !PICTURE.test(text)) throw new Error('No picture');
  return fromBase64(text);
}

/** A RIFF file with a chunk for each ear. Its lengths are bytes that no text encoding would survive. */
function profileOf(left: Uint8Array, right: Uint8Array): Uint8Array {
  const chunk = (id: string, content: number[]) => [
    ...toBytes(id),
    ...[content.length & 0xff, content.length >> 8, 0, 0],
    ...content,
  ];
  const ear = (id: string, photo: Uint8Array) => chunk(id, [...toBytes(md5Of(photo).repeat(5))]);
  return Uint8Array.from(
    chunk('RIFF', [...toBytes('HRTF'), ...ear('left', left), ...ear('rght', right)]),
  );
}

function calculate({ calculations, body }: Visit): WebReply {
  try {
    const order = JSON.parse(String(body));
    if (!/^[A-Z]{2}$/.test(order.country_code)) throw new Error('No country');
    calculations.push({
      profile: profileOf(photoOf(order.left_ear), photoOf(order.right_ear)),
      queriesLeft: 1 + (calculations.length % 2),
    });
    return json({ process_id: `job-${calculations.length - 1}` });
  } catch (error) {
    return json({ message: String(error) }, 400);
  }
}

function statusOf({ phone, calculations }: Visit, number: string): WebReply {
  const calculation = calculations[Number(number)];
  if (!calculation) return NOT_FOUND;
  const { hrtfCalculation } = phone.state;
  if (hrtfCalculation !== 'endless') calculation.queriesLeft -= 1;
  if (calculation.queriesLeft >= 0) return json({ status: 'processing' });
  return json({ status: hrtfCalculation === 'fails' ? 'failed' : 'completed' });
}

function deliver({ calculations }: Visit, number: string): WebReply {
  const calculation = calculations[Number(number)];
  return file(calculation && calculation.queriesLeft < 0 ? toBase64(calculation.profile) : '');
}

function keep({ uploads, body }: Visit, digest: string): WebReply {
  if (!body?.length) return { status: 400 };
  uploads.set(digest, toBytes(body));
  return { status: 200 };
}

const ROUTES: Array<[RegExp, (visit: Visit, name: string) => WebReply]> = [
  [/^GET \/api\/country$/, ({ phone }) => json({ country: phone.state.country })],
  [/^POST \/api\/hrtf$/, calculate],
  [/^GET \/api\/hrtf\/job-(\d+)\/status$/, statusOf],
  [/^GET \/api\/hrtf\/job-(\d+)$/, deliver],
  [/^PUT \/api\/files\/hrtf\/([\da-f]{64})$/i, keep],
  [/^GET \/hrtf\/(\w+)\/hrtf\.riff$/, ({ uploads }, digest) => file(uploads.get(digest))],
  [
    /^GET \/deviceparameter\/([a-z\d-]+)\/aes_eq_coef\.ba$/,
    (_, model) => file(`Equalizer coefficients of ${model}`),
  ],
  [/^GET \/servicelist\/(.+)$/, (_, name) => file(serviceListFiles.get(name))],
];

export const rudi360raService: WebService = (phone, { method, url, headers, body }) => {
  if (!url.startsWith(`${RUDI_360RA_SERVICE}/`)) return undefined;
  const path = url.slice(RUDI_360RA_SERVICE.length);
  if (path.startsWith('/api/') && headers['x-api-key'] !== RUDI_360RA_KEY) {
    return json({ message: 'Forbidden' }, 403);
  }
  const account = accounts.get(phone) ?? { calculations: [], uploads: new Map() };
  accounts.set(phone, account);
  for (const [pattern, answer] of ROUTES) {
    const match = pattern.exec(`${method} ${path}`);
    if (match) return answer({ ...account, phone, body }, match[1] ?? '');
  }
  return NOT_FOUND;
};
