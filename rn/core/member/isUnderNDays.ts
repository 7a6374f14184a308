/** Whether two times in milliseconds lie less than n days apart. */
export const isUnderNDays = (t1: number, t2: number, n: number) => Math.abs(t1 - t2) / 86_400_000 < n
