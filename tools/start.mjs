/** Builds the app for the browser and serves it on the simulated phone: `npm start`. */
import { join } from 'node:path';
import { serve } from './browser/serve.mjs';
import { build, root } from './build.mjs';

const folder = join(root, 'dist', 'web');
console.log('Building the app, this takes some seconds …');
await build('web', folder);

const wanted = Number(process.env.PORT ?? 8081);
const { address } = await serve(folder, wanted).catch(() => serve(folder));
console.log(`Norvek runs on a simulated phone at ${address}`);
