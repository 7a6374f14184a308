/** Settles as the promise does, unless the time passes first. */
export function fetch_timeout<T>(promise: Promise<T>, ms: number): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new TimeoutError()), ms)
    promise.then(resolve, reject).finally(() => clearTimeout(timer))
  })
}

class TimeoutError extends Error {
  override message = '请求超时'
  /** Callers toast `msg`. */
  msg = this.message
}
