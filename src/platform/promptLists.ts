/** Lists on phones don't wait for idle time. */
export const fillListsPromptly = (): void => {};
