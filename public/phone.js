const phone = document.querySelector('iframe');

// The address that was asked for belongs to the app; with it in place a reload opens the same screen.
const path = location.hash.slice(1) || '/';
history.replaceState(null, '', path);
phone.src = path;

// Only the stand-in back end has switches beside the phone.
import('/stand-in/switches.js').catch(() => {});
