/** Whether animations may run on the platform's own driver. Browsers have none. */
export const nativeDriver: boolean = true;
