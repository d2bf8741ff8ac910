/** Asks the user for the microphone. Over plain http a browser has none to offer. */
export async function requestMicrophonePermission(): Promise<boolean> {
  const stream = await navigator.mediaDevices?.getUserMedia({ audio: true }).catch(() => undefined);
  for (const track of stream?.getTracks() ?? []) track.stop();
  return !!stream;
}
