import { serveBuild } from './serveBuild.mts';

/** Runs once before all scenarios; their processes get the address from the environment. */
export default async function startServer(): Promise<() => Promise<void>> {
  const server = await serveBuild();
  process.env.BUILD_ADDRESS = server.address;
  return server.close;
}
