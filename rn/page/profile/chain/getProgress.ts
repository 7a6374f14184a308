/**
 * 1 while more is to come, 0 at the end of a guide. What the page before has handed on counts; its lists say it
 * otherwise. A text is no number here.
 */
export function getProgress(sub_pages: readonly unknown[], check_chain: readonly unknown[], progress?: unknown) {
  if (typeof progress === 'number') return progress
  if (sub_pages.length === 1) return check_chain.length > 1 ? 1 : 0
  return sub_pages.length > 1 ? 1 : 0
}
