/** For what is done only a moment later, on the back end or on the screen: `await pause(2000)`. */
export const pause = (milliseconds: number) =>
  new Promise<void>(resolve => setTimeout(resolve, milliseconds));
