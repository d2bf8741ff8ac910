/** Whether each app update asks for the privacy consent again. */
export const forceShowPrivacy: boolean = true;

/** Whether each app update shows the guide again. */
export const forceShowGuide: boolean = false;
