import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import { type Plugin, preview } from 'vite';

export interface BuildServer {
  address: string;
  close(): Promise<void>;
}

/** Serves a build of this checkout on a port that nobody else has, so that several runs never share a server. */
export async function serveBuild(folder = 'dist', plugins: Plugin[] = []): Promise<BuildServer> {
  const server = await preview({
    root: resolve(import.meta.dirname, '../..'),
    configFile: false,
    plugins,
    build: { outDir: folder },
    preview: { host: '127.0.0.1', port: 0 },
    logLevel: 'error',
  });
  const { port } = server.httpServer.address() as AddressInfo;
  return { address: `http://127.0.0.1:${port}`, close: () => server.close() };
}
