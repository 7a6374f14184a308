/** What the work comes to. The fallback stands for a failure, and for one that takes longer than so many milliseconds. */
export const withTimeout = <Value>(work: Value | Promise<Value> | undefined, fallback: Value, limit = 500) =>
  new Promise<Value>(resolve => {
    if (work === undefined || work === null) return resolve(fallback)
    const timer = setTimeout(() => resolve(fallback), limit)
    Promise.resolve(work)
      .catch(() => fallback)
      .then(value => {
        clearTimeout(timer)
        resolve(value)
      })
  })
