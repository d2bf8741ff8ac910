// In a wide window the app shows at phone size. It reads the window's size, so it gets a window of its own.
if (window === window.top && window.innerWidth > 560) {
  window.stop();
  document.documentElement.innerHTML = `
    <head>
      <title>Korvana</title>
      <link rel="stylesheet" href="/phone.css">
    </head>
    <body><iframe title="Korvana" allow="clipboard-read; clipboard-write"></iframe></body>`;
  document.querySelector('iframe').src = location.pathname + location.search;
}
