import { useRunningNumber } from '#/hooks/useRunningNumber';

type Props = { value: number } & Parameters<typeof useRunningNumber>[1];

/** A number inside a text that runs to each new value. */
export const RunningNumber = ({ value, ...run }: Props) => useRunningNumber(value, run);
