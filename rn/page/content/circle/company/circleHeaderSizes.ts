/** The width for which the header of a circle was drawn. Narrower windows shrink it, wider ones do not stretch it. */
export const CIRCLE_HEADER_BASE_WIDTH = 393

export function getCircleHeaderLayoutMetrics(width?: number) {
  const windowWidth = typeof width === 'number' && width > 0 ? width : CIRCLE_HEADER_BASE_WIDTH
  return {
    windowWidth,
    effectiveWidth: Math.min(windowWidth, CIRCLE_HEADER_BASE_WIDTH),
    /** Another width begins the row anew. */
    scrollViewKey: `circle-header-${Math.round(windowWidth)}`,
  }
}

export const scaleCircleHeaderSize = (size: number, width?: number) =>
  (size * getCircleHeaderLayoutMetrics(width).effectiveWidth) / CIRCLE_HEADER_BASE_WIDTH
