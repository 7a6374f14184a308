import { type Laid, layOutOnDevice } from './layOutOnDevice'
import { type ShownView, shownViews } from './shownViews'

declare global {
  interface Window {
    otherSizes: typeof otherSizes
  }
}

/** What a member does not notice. */
const slight = 8

const sizeOf = ({ offsetWidth, offsetHeight }: HTMLElement) => [offsetWidth, offsetHeight] as const

function describe({ element, view, width, height }: Laid) {
  const size = `${sizeOf(element).join('×')} here, ${Math.round(width)}×${Math.round(height)} on the device`
  return `${view?.owners.join(' in ')} “${element.textContent?.slice(0, 20)}”: ${size}`
}

/** The innermost parts that differ: those around them only follow. */
function differing(laid: Laid): string[] {
  const within = laid.children.flatMap(differing)
  if (within.length > 0 || !laid.view) return within
  const [width, height] = sizeOf(laid.element)
  const differs = Math.abs(width - laid.width) > slight || Math.abs(height - laid.height) > slight
  return differs && getComputedStyle(laid.element).display !== 'none' ? [describe(laid)] : []
}

/**
 * The browser lays the app out by other rules than the device. On the device `flex: 1` is nothing within a frame without
 * a height, `flexBasis` does not count there, what overlays a small part is no wider than it, and a share of a padded
 * frame leaves the padding out (`covering` for pictures). Names the parts that the device would draw in another size.
 */
function otherSizes() {
  const views = shownViews()
  const isRoot = (element: Element) => views.has(element) && !hasView(element.parentElement, views)
  const roots = [...document.querySelectorAll<HTMLElement>('div')].filter(isRoot)
  return roots.flatMap(root => (root.offsetHeight > 0 ? differing(layOutOnDevice(root, views)) : []))
}

const hasView = (element: Element | null, views: Map<Element, ShownView>) => element !== null && views.has(element)

window.otherSizes = otherSizes
