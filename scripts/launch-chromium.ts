import { execFileSync } from 'node:child_process';
import { chromium } from 'playwright-core';

/** Starts this machine's Chromium, or the browser that the setting CHROMIUM names. */
export function launchChromium(args: string[] = []) {
  const browser = execFileSync('which', [process.env.CHROMIUM || 'chromium'], { encoding: 'utf8' });
  return chromium.launch({ executablePath: browser.trim(), args });
}
