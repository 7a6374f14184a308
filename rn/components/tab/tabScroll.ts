interface TabLayout {
  x: number
  width: number
}

interface Row {
  currentOffsetX: number
  viewportWidth: number
  contentWidth: number
  tabLayout?: TabLayout
  /** Stays free beside the tab. */
  padding?: number
}

/** Where a row of tabs must scroll to so that all of a tab is in sight. Undefined when it is. */
export function getNextTabScrollX({ currentOffsetX, viewportWidth, contentWidth, tabLayout, padding = 12 }: Row) {
  if (!tabLayout || viewportWidth <= 0 || contentWidth <= viewportWidth) return undefined

  const { x, width } = tabLayout
  if (x < currentOffsetX) return Math.max(x - padding, 0)
  if (x + width > currentOffsetX + viewportWidth) {
    return Math.min(x + width - viewportWidth + padding, contentWidth - viewportWidth)
  }
  return undefined
}

/** The same, unless the row is about to return to an offset that it had before. */
export const getTargetTabScrollX = ({ restoreOffsetX, ...row }: Row & { restoreOffsetX?: number }) =>
  typeof restoreOffsetX === 'number' ? undefined : getNextTabScrollX(row)
