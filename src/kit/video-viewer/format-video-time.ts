const twoDigits = (count: number) => String(count).padStart(2, '0');

/** Formats seconds as "01:05" or "01:00:00". Below one second returns "--:--". */
export function formatVideoTime(seconds: number) {
  const hours = twoDigits(Math.trunc(seconds / 3600));
  const minutes = twoDigits(Math.trunc(seconds / 60) % 60);
  const rest = twoDigits(Math.trunc(seconds) % 60);
  if (hours !== '00') return `${hours}:${minutes}:${rest}`;
  return minutes === '00' && rest === '00' ? '--:--' : `${minutes}:${rest}`;
}
