interface Place {
  /** Goes by where the anchor stands, not by how far the page was scrolled. */
  measuresAnchor: boolean
  /** Of the page; 0 until it is measured. */
  height: number
  /** Where the anchor stands in the window. */
  anchorTop?: number
  offset?: number
}

/** How far from the top a page that was scrolled a long way begins its way back; 0 for one near it. */
export function retapHeight({ measuresAnchor, height, anchorTop = Infinity, offset = 0 }: Place) {
  const nearTop = measuresAnchor || !height ? 170 : height - 47
  const isFar = measuresAnchor ? anchorTop < nearTop : offset > nearTop && offset !== height
  return isFar ? height || 300 : 0
}
