// Installs missing packages, builds the app and serves it with the stand-in back end.
import { spawn } from 'node:child_process';
import { buildWeb, installPackages, root } from './lib.mjs';

try {
  await installPackages();
  await buildWeb();
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
const server = spawn(process.execPath, ['--import', 'tsx', 'backend/server.ts'], {
  cwd: root,
  stdio: 'inherit',
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('close', code => process.exit(code ?? 0));
