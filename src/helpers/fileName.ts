/** A name from outside as one that every file system takes, without its ending. */
export const fileName = (name: string, otherwise: string): string =>
  name.replace(/[^\p{L}\p{N}_-]/gu, '').slice(0, 80) || otherwise;
