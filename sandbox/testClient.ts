import { after } from 'node:test';
import { CLIENT_ID } from './brokerage.ts';
import { startSandbox } from './server.ts';

export type Answer = {
  data?: Record<string, any> | null;
  errors?: { message: string; code: number | string; extensions?: { code: string } }[];
};

/** A sandbox of a test's own, and what a client does with it. */
export async function openTestClient() {
  const sandbox = await startSandbox();
  after(() => sandbox.close());
  let token = '';

  async function ask<Result = Answer>(path: string, init?: RequestInit): Promise<Result> {
    const authorization = token && { Authorization: `Bearer ${token}` };
    const headers = { 'Client-ID': CLIENT_ID, 'Device-ID': 'test', ...authorization };
    const response = await fetch(sandbox.address + path, { ...init, headers });
    return response.json() as Promise<Result>;
  }

  const operate = (query: string, variables = {}, path = '/graphql') =>
    ask(path, { method: 'POST', body: JSON.stringify({ query, variables }) });

  return {
    address: sandbox.address,
    ask,
    operate,

    outside: (call: string, input: object = {}) =>
      ask(`/sandbox/${call}`, { method: 'POST', body: JSON.stringify(input) }),

    /** Gives a new session, whose access token every later request carries. */
    async signIn(account: string) {
      const body = JSON.stringify({ account });
      const pair = await ask<{ accessToken: string; refreshToken: string }>('/sandbox/signIn', {
        method: 'POST',
        body,
      });
      token = pair.accessToken;
      return pair;
    },

    useToken(accessToken: string) {
      token = accessToken;
    },
  };
}
