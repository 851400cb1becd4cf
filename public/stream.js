// Asks for the market's prices while the app's code is on its way. The app takes the socket over with what it was told,
// and opens its own if this fails or comes late.
try {
  // The app has this name as soon as it has looked for the socket.
  if (!('earlyStream' in window)) {
    const { address = location.origin.replace(/^http/, 'ws') } = document.currentScript.dataset;
    const saved = localStorage.getItem('kestrova') ?? '';
    const socket = new WebSocket(`${address}/ws`);
    const early = { socket, messages: [] };
    window.earlyStream = early;
    socket.onmessage = (message) => early.messages.push(message);
    socket.onopen = () => {
      // A member has to sign on first, which only the app can.
      if (/"accessToken":"[^"]/.test(saved)) return;
      early.fiat = saved.includes('"fiatCurrency":"USD"') ? 'USD' : 'TWD';
      const subscriptions = [{ channel: 'pricing', market: `all_${early.fiat.toLowerCase()}` }];
      socket.send(JSON.stringify({ action: 'sub', subscriptions, combineSnapshots: true }));
    };
  }
} catch {
  // Whatever a browser forbids here, the app deals with.
}
