import { spawnSync } from 'node:child_process';

/** Runs a tool of the project's packages, and ends everything when it fails. */
export function step(tool: string, ...options: string[]): void {
  const command = process.platform === 'win32' ? `${tool}.cmd` : tool;
  const { status } = spawnSync(`node_modules/.bin/${command}`, options, { stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}
