import { fetchInTime } from '#/helpers/fetchInTime';
import { Loading } from '#/overlay/Loading';

type Arguments<Body> = {
  /** The whole address, query included. */
  initialUrl: string;
  options?: RequestInit;
  startLoading?: boolean;
  endLoading?: boolean;
  onCompleted?: (body: Body) => void;
  /** Gets the server's message when it refuses, else the failure itself, which a toast has told already. */
  onError?: (reason: unknown) => void;
};

type Refusal = { code?: number | string | null; message?: string } | null;

const accepted = (code: unknown) => !code || Number(code) === 200;

/** One plain HTTP call that answers JSON. It never fails; the outcome reaches one of the callbacks. */
export async function request<Body = unknown>({
  initialUrl,
  options,
  startLoading,
  endLoading,
  onCompleted,
  onError,
}: Arguments<Body>): Promise<void> {
  if (startLoading) Loading.show();
  try {
    const answer = await fetchInTime(initialUrl, options);
    const body = await answer.json();
    const { code, message } = (body as Refusal) ?? {};
    if (!accepted(code)) onError?.(message);
    else if (answer.ok) onCompleted?.(body);
    else throw new Error(message || '服务器开小差了，请联系官方人员处理~');
  } catch (error) {
    Toast.show({ content: Helper.handleException({ error }) });
    onError?.(error);
  } finally {
    if (endLoading) Loading.hide();
  }
}
