import type { View } from 'react-native'

/** What the platform's tree tells of a view. */
interface Shown {
  parentElement: Shown | null
  children: Iterable<Shown>
  setNativeProps: (props: object) => void
}

const layersOver = new WeakMap<Shown, number>()

/**
 * While a layer of the page lies over it, a screen reader finds nothing but the layer. Answers what ends that. The
 * platform's `Modal` needs none of this.
 */
export function coverPage(layer: View | null) {
  const covered = [...beside(layer as unknown as Shown | null)]
  for (const view of covered) count(view, 1)
  return () => {
    for (const view of covered) count(view, -1)
  }
}

/** All views that do not hold the layer, and lie in none that does not. */
function* beside(view: Shown | null) {
  for (let inner = view, outer = view?.parentElement; inner && outer; inner = outer, outer = outer.parentElement) {
    for (const other of outer.children) if (other !== inner) yield other
  }
}

function count(view: Shown, change: number) {
  const layers = (layersOver.get(view) ?? 0) + change
  layersOver.set(view, layers)
  view.setNativeProps({
    importantForAccessibility: layers > 0 ? 'no-hide-descendants' : 'auto',
    accessibilityElementsHidden: layers > 0,
  })
}
