type Request = { name: string; path: string; method: string; headers: Record<string, string> };

type Sent = Omit<Request, 'name' | 'path'> & { body: string };

/** A body, with the status 200 unless another one is given; nothing for a server that is out of reach. */
type Answer = { status?: number; data?: object | null; errors?: object[] } | undefined;

/** Answers a test's requests behind the whole link chain. The returned list grows with each request. */
export function serve(answer: (request: Request) => Answer | Promise<Answer>) {
  const requests: Request[] = [];
  global.fetch = (async (address: string, { method, headers, body }: Sent) => {
    const { pathname, searchParams } = new URL(address);
    const name = searchParams.get('operationName') ?? JSON.parse(body).operationName;
    const request = { name, path: pathname, method, headers };
    requests.push(request);
    const answered = await answer(request);
    if (!answered) throw new TypeError('Network request failed');
    const { status = 200, ...content } = answered;
    return { status, headers: new Headers(), text: async () => JSON.stringify(content) };
  }) as never;
  return requests;
}
