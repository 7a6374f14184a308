/** Ads tell their end in seconds or in milliseconds; one that tells none has no end. */
export function isAdExpired(expire_time?: number) {
  if (!expire_time) return false
  const end = expire_time < 100_000_000_000 ? expire_time * 1000 : expire_time
  return Date.now() > end
}
