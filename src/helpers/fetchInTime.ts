const limit = 30_000;
/** What even a weak connection sends in a second. */
const lettersPerSecond = 10_000;

/** `fetch`, but what hasn't come whole after 30 seconds, and the time that a long text takes to send, is lost. */
export const fetchInTime = (address: RequestInfo | URL, options: RequestInit = {}): Promise<Response> => {
  const length = typeof options.body === 'string' ? options.body.length : 0;
  const signals = [
    AbortSignal.timeout(limit + Math.ceil(length / lettersPerSecond) * 1000),
    ...(options.signal ? [options.signal] : []),
  ];
  return fetch(address, { ...options, signal: AbortSignal.any(signals) });
};
