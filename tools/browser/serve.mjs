/** Serves a folder of files on this machine only. */
import { createReadStream, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';

const TYPES = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

const isFile = (path) => statSync(path, { throwIfNoEntry: false })?.isFile() ?? false;

/** A path that is no file of the folder gives the page itself. Throws for an address that is none. */
function fileAt(root, address) {
  const { pathname } = new URL(address, 'http://localhost');
  const wanted = join(root, decodeURIComponent(pathname));
  return wanted.startsWith(root + sep) && isFile(wanted) ? wanted : join(root, 'index.html');
}

/** Port 0 takes any free one. Answers the address; rejects when the port is taken. */
export function serve(folder, port = 0) {
  const root = resolve(folder);
  const server = createServer((request, response) => {
    try {
      const file = fileAt(root, request.url);
      response.setHeader('Content-Type', TYPES[extname(file)] ?? 'application/octet-stream');
      createReadStream(file).pipe(response);
    } catch {
      response.writeHead(400).end();
    }
  });
  return new Promise((done, fail) => {
    server.once('error', fail);
    server.listen(port, '127.0.0.1', () => {
      const address = `http://localhost:${server.address().port}`;
      done({ address, close: () => server.close() });
    });
  });
}
