/**
 * Turns the id of a right into a line icon on a 24-unit grid, shown at 96 pixels. The paths carry
 * no colour of their own: they take the stroke from the group that rightIcon puts round them.
 */
const drawings: Record<number, string> = {
  1: '<path d="M4 15l5-6 4 4 7-8M15 5h5v5"/>',
  2: '<path d="M5 19l1-5L16 4l4 4L10 18zM14 6l4 4"/>',
  5: '<path d="M5 20V11M12 20V4M19 20v-6"/>',
  6: '<path d="M7 4l5 7 5-7M12 11v9M7 13h10M7 17h10"/>',
  7: '<path d="M5 14v-3a7 7 0 0 1 14 0v3M5 12v5h2v-5zM17 12v5h2v-5zM19 17c0 2-2 3-5 3"/>',
  8: '<path d="M5 6h14v14H5zM5 10h14M9 3v4M15 3v4M9 15l2 2 4-4"/>',
  11: '<path d="M3 7h18v3a2 2 0 0 0 0 4v3H3v-3a2 2 0 0 0 0-4zM14 7v10"/>',
  12: '<path d="M4 8h16v11H4zM9 8V5h6v3M4 13h16"/>',
}

/** What stands for a right of creators: white where it is lit, else pale. */
export function rightIcon(id: number, isLit: boolean) {
  // Ids between the entries, such as 3 or 9, find nothing, and the && below hands that undefined
  // to the caller instead of an empty frame.
  const drawing = drawings[id]
  return (
    drawing &&
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="96" height="96"><g fill="none" stroke="${isLit ? '#fff' : '#9db8f0'}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${drawing}</g></svg>`
  )
}
