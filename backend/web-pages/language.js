// Translates the page to the app's language, which is in the local storage of the same origin.
function chosenLanguage() {
  try {
    return localStorage.getItem('language');
  } catch {
    // Frames of other sites can't access the storage.
    return null;
  }
}
const isEnglish = (chosenLanguage() || navigator.language) === 'en-US';

if (isEnglish) {
  document.documentElement.lang = 'en';
  for (const element of document.querySelectorAll('[data-en]')) {
    element['placeholder' in element ? 'placeholder' : 'textContent'] = element.dataset.en;
  }
}
