/** A stand-in for the maker's app service: the latest version of each package, and its files. */

import { APP_SERVICE, APP_SERVICE_STAGING } from '../../src/Content/appService';
import { toBase64, toBytes } from '../phone/fileSystem';
import type { WebReply, WebService } from '../phone/internet';
import { md5Of } from '../phone/md5Of';
import { firmwarePackage } from './firmwarePackage';
import type { Package, Publisher } from './Package';
import { soundscapePackage } from './soundscapes/soundscapePackage';

const publishers: readonly Publisher[] = [firmwarePackage, soundscapePackage];

const PATH = /^\/api\/applications\/([^/]+)\/versions\/(?:latest|([^/]+)\/files\/([^/]+))$/;
const TRIAL_SUFFIX = /(?:-test|-fwdev|-appdev)+$/;
const NOT_FOUND: WebReply = { status: 404, body: '{"success":false}' };

function latest(address: string, { version, files, drawings = {} }: Package): WebReply {
  const list = Object.entries({ ...files, ...drawings }).map(([name, content]) => {
    const bytes = toBytes(content);
    const url =
      name in drawings
        ? `data:image/svg+xml;base64,${toBase64(bytes)}`
        : `${address}/${encodeURIComponent(version)}/files/${encodeURIComponent(name)}`;
    return { name, url, size: bytes.length, checksum: md5Of(bytes) };
  });
  return { status: 200, body: JSON.stringify({ success: true, data: { version, files: list } }) };
}

export const appService: WebService = (phone, { url }) => {
  const host = [APP_SERVICE, APP_SERVICE_STAGING].find((known) => url.startsWith(`${known}/`));
  if (!host) return undefined;
  const [, code = '', version, name] = PATH.exec(url.slice(host.length)) ?? [];
  const isTrial = host === APP_SERVICE_STAGING;
  if (TRIAL_SUFFIX.test(code) !== isTrial) return NOT_FOUND;

  const appCode = code.replace(TRIAL_SUFFIX, '');
  const [found] = publishers.flatMap((publish) => publish(phone, appCode, isTrial) ?? []);
  if (!found) return NOT_FOUND;
  if (!version || !name) return latest(`${host}/api/applications/${code}/versions`, found);
  const body = found.files[decodeURIComponent(name)];
  return body && decodeURIComponent(version) === found.version ? { status: 200, body } : NOT_FOUND;
};
