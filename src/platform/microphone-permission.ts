/** Requests the microphone permission. Browsers only support this over https. */
export async function requestMicrophonePermission(): Promise<boolean> {
  const stream = await navigator.mediaDevices?.getUserMedia({ audio: true }).catch(() => undefined);
  for (const track of stream?.getTracks() ?? []) track.stop();
  return !!stream;
}
