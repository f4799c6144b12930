import { useCallback, useState } from 'react';
import { useRequest } from './useRequest';

/** Fetches an address, and again when the returned setter changes it. The data is the response itself. */
export function useFetchApi<Initial = undefined>(address: string, initialData?: Initial) {
  const [url, setUrl] = useState(address);
  const run = useCallback(() => fetch(url), [url]);
  return [useRequest<Response | Initial | undefined>(run, initialData), setUrl] as const;
}
