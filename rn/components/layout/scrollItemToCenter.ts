import type { ScrollView } from 'react-native'

interface Layout {
  x: number
  width: number
}

interface Row {
  scrollView: Pick<ScrollView, 'scrollTo'> | null
  /** As last laid out: the items by their index, and the scroll view itself. */
  layouts: { [index: number]: Layout; scrollView?: Layout }
}

/** Scrolls a horizontal scroll view until the item stands in its middle. */
export function scrollItemToCenter(index: number, { scrollView, layouts }: Row) {
  const { x = 0, width = 0 }: Partial<Layout> = layouts[index] ?? {}
  scrollView?.scrollTo({ x: x + width / 2 - (layouts.scrollView?.width ?? 0) / 2, y: 0, animated: true })
}
