import { spawnSync } from 'node:child_process';
import { chromium } from 'playwright-core';

/** What a browser without windows is called. The first one shows pages for half of the other's work. */
const NAMES = ['chromium-headless-shell', 'chromium'];

/** Starts the browser that the setting CHROMIUM names, else this machine's Chromium. */
export function launchChromium(args: string[] = []) {
  const names = process.env.CHROMIUM ? [process.env.CHROMIUM] : NAMES;
  const [executablePath] = spawnSync('which', names, { encoding: 'utf8' }).stdout.split('\n');
  if (!executablePath) throw new Error(`There is no ${names.join(' or ')} on this machine`);
  return chromium.launch({ executablePath, args });
}
