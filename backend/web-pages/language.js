// The pages speak the app's language, which a browser keeps in the storage of their common origin.
function chosenLanguage() {
  try {
    return localStorage.getItem('language');
  } catch {
    // In another site's frame there is no storage.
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
