const twoDigits = (count: number) => String(count).padStart(2, '0');

/** The length of a video as its card shows it: "01:05", "1:00:00" as "01:00:00", "--:--" below a second. */
export function formatVideoTime(seconds: number) {
  const hours = twoDigits(Math.trunc(seconds / 3600));
  const minutes = twoDigits(Math.trunc(seconds / 60) % 60);
  const rest = twoDigits(Math.trunc(seconds) % 60);
  if (hours !== '00') return `${hours}:${minutes}:${rest}`;
  return minutes === '00' && rest === '00' ? '--:--' : `${minutes}:${rest}`;
}
