import { ANALYTICS_ENDPOINT } from '../settings';

const SEND_AFTER = 1000;

const user: { id?: string; properties: Record<string, string> } = { properties: {} };
let events: object[] = [];

function send() {
  const body = JSON.stringify({ user, events });
  events = [];
  fetch(ANALYTICS_ENDPOINT as string, { method: 'POST', body, keepalive: true }).catch(() => {});
}

/** Hands events to the collector that the build names, a batch a second; without one it stays silent. */
export const collect = {
  event: (name: string, params: object) => {
    if (!ANALYTICS_ENDPOINT) return;
    if (events.length === 0) setTimeout(send, SEND_AFTER);
    events.push({ name, params, time: Date.now() });
  },
  setUser: (id: string) => {
    user.id = id;
  },
  setProperty: (name: string, value: string) => {
    user.properties[name] = value;
  },
};
