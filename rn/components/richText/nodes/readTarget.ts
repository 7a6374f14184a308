/** Members write these texts: a run leads to web pages and to the app's own, and nowhere else. */
export const leadsSomewhere = (target: string) => /^(https?|vornkelto):\/\//i.test(target)

/** Where a run leads, from its percent-encoded attribute. */
export function readTarget(written = '') {
  try {
    const target = decodeURIComponent(written)
    return leadsSomewhere(target) ? target : undefined
  } catch {
    return undefined
  }
}
