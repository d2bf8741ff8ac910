/** The privacy consent is asked for again by every new version of the app. */
export const forceShowPrivacy: boolean = true;

/** The guide is shown again by every new version of the app. */
export const forceShowGuide: boolean = false;
