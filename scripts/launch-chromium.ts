import { spawnSync } from 'node:child_process';
import { chromium } from 'playwright-core';

/** Names of the executable. The headless shell needs half the CPU time. */
const NAMES = ['chromium-headless-shell', 'chromium'];

/** Starts the browser set by CHROMIUM, or else the installed Chromium, or else the one that Playwright has downloaded. */
export function launchChromium(args: string[] = []) {
  const names = process.env.CHROMIUM ? [process.env.CHROMIUM] : NAMES;
  const [executablePath] = spawnSync('which', names, { encoding: 'utf8' }).stdout?.split('\n') ?? [];
  if (!executablePath && process.env.CHROMIUM) throw new Error(`There is no ${names} on this machine`);
  return chromium.launch({ executablePath: executablePath || undefined, args });
}
