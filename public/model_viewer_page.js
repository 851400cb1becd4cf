// The address says what to show: a model, and a picture until it is there.
const asked = new URLSearchParams(location.search);
const viewer = document.querySelector('model-viewer');
viewer.poster = asked.get('poster-src');
viewer.src = asked.get('model-view-src');
