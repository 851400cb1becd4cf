import { once } from 'node:events';
import { connect, createServer, type AddressInfo, type Socket } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

interface Network {
  /** In a second. */
  megabits: number;
  /** In milliseconds. */
  roundTrip: number;
}

export const PHONE_NETWORKS: Network[] = [
  { megabits: 1.6, roundTrip: 150 },
  { megabits: 9, roundTrip: 60 },
];

const PACKET = 1500;

/** By how much a timer may come late without costing the network any of its speed, in milliseconds. */
const LATE = 5;

/** One way through a network. The packets of all connections take turns, and each is on its way for a while. */
function openWay({ megabits, roundTrip }: Network) {
  let freeAt = 0;
  return async function carry(from: Socket, to: Socket) {
    for await (const chunk of from) {
      for (let start = 0; start < chunk.length; start += PACKET) {
        const packet = chunk.subarray(start, start + PACKET);
        freeAt =
          Math.max(freeAt, performance.now() - LATE) + (packet.length * 8) / (megabits * 1000);
        const waiting = freeAt - performance.now();
        if (waiting >= 1) await wait(waiting);
        setTimeout(() => to.write(packet), roundTrip / 2);
      }
    }
    setTimeout(() => to.end(), roundTrip / 2);
  };
}

/**
 * Serves a site at one more address, at the other end of a network. What browsers offer for that leaves out sockets.
 */
export async function moveAway(address: string, network: Network) {
  const { hostname, port } = new URL(address);
  const [there, back] = [openWay(network), openWay(network)];
  const server = createServer(async (client) => {
    const site = connect(Number(port), hostname);
    const hangUp = () => [client, site].forEach((socket) => socket.destroy());
    client.on('error', hangUp);
    site.on('error', hangUp);
    back(site, client).catch(hangUp);
    // A connection stands after one round trip.
    await wait(network.roundTrip);
    there(client, site).catch(hangUp);
  }).listen();
  await once(server, 'listening');
  return `http://localhost:${(server.address() as AddressInfo).port}`;
}
