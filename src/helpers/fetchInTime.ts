const limit = 30_000;

/** `fetch`, but what hasn't come whole after 30 seconds counts as lost. */
export const fetchInTime = (address: RequestInfo | URL, options: RequestInit = {}): Promise<Response> => {
  const signals = [AbortSignal.timeout(limit), ...(options.signal ? [options.signal] : [])];
  return fetch(address, { ...options, signal: AbortSignal.any(signals) });
};
