/** Settings of the whole display. */
export const ScreenInfo = {
  openGrayMode(on: boolean) {
    document.documentElement.style.filter = on ? 'grayscale(1)' : '';
  },
};
