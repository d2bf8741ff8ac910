const phone = document.querySelector('iframe');

// Shows the app's address, so that a reload opens the same screen.
const path = location.hash.slice(1) || '/';
history.replaceState(null, '', path);
phone.src = path;

// Only the stand-in back end has a control panel.
import('/stand-in/switches.js').catch(() => {});
