// The address says what to show: a model, and a picture until it is there.
const asked = new URLSearchParams(location.search || location.hash.slice(1));
const viewer = document.querySelector('model-viewer');
if (window !== top) {
  // By itself the page would show whatever picture a link names, under our address.
  viewer.poster = asked.get('poster-src');
  // Inside of the app it can't be turned: a press opens it in a window.
  viewer.interactionPrompt = 'none';
}
viewer.src = asked.get('model-view-src');
