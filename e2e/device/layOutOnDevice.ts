/*
 * Lays a part of the page out a second time with Yoga, so that the sizes it would have on the
 * device can be set beside those in the browser. A tree of elements becomes a tree of nodes,
 * styled from what React has given each element, while the leaves still ask the browser how large
 * their content is. Yoga then computes the whole tree at once, and the results are copied into
 * plain objects. That copy has to come before the nodes are freed, since they are not garbage
 * collected like other objects.
 */
import Yoga, {
  Align,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout'
import type { ShownView } from './shownViews'

/**
 * An element without a `view` is not in the map that React's properties came from. It is a leaf
 * here, with the size that the browser gave it.
 */
export interface Laid {
  element: HTMLElement
  view?: ShownView
  width: number
  height: number
  children: Laid[]
}

type Style = Record<string, unknown>
type Length = number | 'auto' | `${number}%`

const aligned = {
  auto: Align.Auto,
  'flex-start': Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.Baseline,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
}
const justified = {
  'flex-start': Justify.FlexStart,
  center: Justify.Center,
  'flex-end': Justify.FlexEnd,
  'space-between': Justify.SpaceBetween,
  'space-around': Justify.SpaceAround,
  'space-evenly': Justify.SpaceEvenly,
}
const directed = {
  row: FlexDirection.Row,
  column: FlexDirection.Column,
  'row-reverse': FlexDirection.RowReverse,
  'column-reverse': FlexDirection.ColumnReverse,
}
/**
 * The middle of a property name: `Horizontal` makes `marginHorizontal`, `paddingHorizontal` and
 * `borderHorizontalWidth`.
 */
const edges = {
  '': Edge.All,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Top: Edge.Top,
  Bottom: Edge.Bottom,
  Left: Edge.Left,
  Right: Edge.Right,
  Start: Edge.Start,
  End: Edge.End,
}
const insets = { inset: Edge.All, top: Edge.Top, bottom: Edge.Bottom, left: Edge.Left, right: Edge.Right }

/** The device's own settings: they keep the faults of its earlier versions. */
const config = Yoga.Config.create()
config.setErrata(Errata.All)
// Zero turns off the rounding to whole pixels, so computed sizes can have fractions.
config.setPointScaleFactor(0)

/**
 * Keyed by the name of the style property; `apply` passes over a name that has no entry. The value
 * is typed `never` so that each setter can name the type it expects, but nothing checks that type
 * at run time.
 */
const setters: Record<string, (node: Node, value: never) => void> = {
  width: (node, value: Length) => node.setWidth(value),
  height: (node, value: Length) => node.setHeight(value),
  minWidth: (node, value: number) => node.setMinWidth(value),
  minHeight: (node, value: number) => node.setMinHeight(value),
  maxWidth: (node, value: number) => node.setMaxWidth(value),
  maxHeight: (node, value: number) => node.setMaxHeight(value),
  flex: (node, value: number) => node.setFlex(value),
  flexGrow: (node, value: number) => node.setFlexGrow(value),
  flexShrink: (node, value: number) => node.setFlexShrink(value),
  flexBasis: (node, value: Length) => node.setFlexBasis(value),
  flexDirection: (node, value: keyof typeof directed) => node.setFlexDirection(directed[value]),
  flexWrap: (node, value: string) => node.setFlexWrap(value === 'wrap' ? Wrap.Wrap : Wrap.NoWrap),
  alignItems: (node, value: keyof typeof aligned) => node.setAlignItems(aligned[value]),
  alignSelf: (node, value: keyof typeof aligned) => node.setAlignSelf(aligned[value]),
  alignContent: (node, value: keyof typeof aligned) => node.setAlignContent(aligned[value]),
  justifyContent: (node, value: keyof typeof justified) => node.setJustifyContent(justified[value]),
  // Any other value leaves the node as it was created.
  position: (node, value: string) => value === 'absolute' && node.setPositionType(PositionType.Absolute),
  display: (node, value: string) =>
    node.setDisplay(value === 'none' ? Display.None : value === 'contents' ? Display.Contents : Display.Flex),
  overflow: (node, value: string) => node.setOverflow(value === 'hidden' ? Overflow.Hidden : Overflow.Visible),
  // The browser's scroll views are made of these.
  overflowX: (node, value: string) => value === 'auto' && node.setOverflow(Overflow.Scroll),
  overflowY: (node, value: string) => value === 'auto' && node.setOverflow(Overflow.Scroll),
  aspectRatio: (node, value: number) => node.setAspectRatio(value),
  gap: (node, value: number) => node.setGap(Gutter.All, value),
  rowGap: (node, value: number) => node.setGap(Gutter.Row, value),
  columnGap: (node, value: number) => node.setGap(Gutter.Column, value),
}
for (const [name, edge] of Object.entries(edges)) {
  setters[`margin${name}`] = (node, value: Length) => node.setMargin(edge, value)
  setters[`padding${name}`] = (node, value: number) => node.setPadding(edge, value)
  setters[`border${name}Width`] = (node, value: number) => node.setBorder(edge, value)
}
// `auto` is left out, which keeps the inset undefined.
for (const [name, edge] of Object.entries(insets))
  setters[name] = (node, value: Length) => value !== 'auto' && node.setPosition(edge, value)

/**
 * Takes numbers and strings alone, so arrays, objects and null, such as a list of transforms, are
 * skipped. The order of the edges does not matter: Yoga prefers `marginLeft` to
 * `marginHorizontal`, and that to `margin`, whichever was set first.
 */
function apply(node: Node, style: Style) {
  for (const [name, value] of Object.entries(style))
    if (typeof value === 'number' || typeof value === 'string') setters[name]?.(node, value as never)
}

/** What an animation has set since React drew the element. */
function animated({ style }: HTMLElement): Style {
  // Only inline values in pixels count: `120.5px` gives 120.5, while a percentage or an unset
  // property adds nothing and leaves React's value in force.
  const lengths = ['width', 'height', 'top', 'left', 'right', 'bottom'] as const
  return Object.fromEntries(
    lengths.flatMap(name => (style[name].endsWith('px') ? [[name, Number.parseFloat(style[name])]] : [])),
  )
}

/** As it is laid out: a frame that is drawn smaller or turned changes nothing. */
function sizeOf(element: HTMLElement) {
  // The computed width is taken before transforms, unlike a bounding rectangle. Where it is
  // `auto`, as for an inline element, parsing gives NaN and the size becomes 0.
  const { width, height } = getComputedStyle(element)
  return { width: Number.parseFloat(width) || 0, height: Number.parseFloat(height) || 0 }
}

/**
 * Frees the copy of a text from its own box, so that only `maxWidth` limits it. Padding and border
 * must go because Yoga adds those of the node to whatever a measure function returns.
 */
const bare = { position: 'absolute', margin: 0, padding: 0, border: 0, flex: 'none', width: 'max-content' }
const free = { ...bare, minWidth: 0, minHeight: 0, maxHeight: 'none', height: 'auto', visibility: 'hidden' }

/** How large a text is within a width: the browser knows. */
function measureText(text: HTMLElement) {
  // Yoga may ask several times in one layout, and each new answer costs the browser a layout of
  // its own. The limit in width is key enough, as the height does not change how a text wraps.
  const sizes = new Map<number, { width: number; height: number }>()
  return (width: number, widthMode: MeasureMode, height: number, heightMode: MeasureMode) => {
    const most = widthMode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width
    let size = sizes.get(most)
    if (!size) {
      const copy = text.cloneNode(true) as HTMLElement
      Object.assign(copy.style, free, { maxWidth: Number.isFinite(most) ? `${most}px` : 'none' })
      // Beside the original, the copy inherits the same font. It never becomes a node itself,
      // because measuring starts in `calculateLayout`, after `build` has walked all children.
      text.parentElement?.append(copy)
      size = sizeOf(copy)
      copy.remove()
      sizes.set(most, size)
    }
    // A text 120 wide under a limit of 200 reports 120, but 200 if the width is exact. A height of
    // 40 under a limit of 30 reports 30.
    return {
      width: widthMode === MeasureMode.Exactly ? width : size.width,
      height: heightMode === MeasureMode.Undefined ? size.height : Math.min(size.height, height),
    }
  }
}

interface Branch {
  element: HTMLElement
  view?: ShownView
  node: Node
  children: Branch[]
}

/**
 * Goes deeper only into a `View`, since Yoga allows no children on a node that has a measure
 * function. A text is measured anew for each width; everything else, such as a text input, offers
 * the size it has in the browser now.
 */
function build(element: HTMLElement, views: Map<Element, ShownView>): Branch {
  const view = views.get(element)
  const node = Yoga.Node.create(config)
  const children: Branch[] = []
  // What an animation has set comes last and so wins over the style from React.
  if (view) apply(node, { ...view.style, ...animated(element) })
  if (view?.kind === 'View') {
    for (const child of element.children) {
      // What the browser's own parts lay over a view.
      if (!views.has(child) && getComputedStyle(child).position === 'absolute') continue
      const branch = build(child as HTMLElement, views)
      // Counts the nodes inserted so far, not the elements: if the second of three children is
      // skipped, the third goes in at 1.
      node.insertChild(branch.node, children.length)
      children.push(branch)
    }
  } else if (view?.kind === 'Text') {
    node.setMeasureFunc(measureText(element))
  } else {
    const { width, height } = sizeOf(element)
    node.setMeasureFunc(() => ({ width, height }))
  }
  return { element, view, node, children }
}

const read = ({ element, view, node, children }: Branch): Laid => ({
  element,
  view,
  width: node.getComputedWidth(),
  height: node.getComputedHeight(),
  children: children.map(read),
})

/** The sizes that the device would give to all within the element, which itself has the size that it has here. */
export function layOutOnDevice(root: HTMLElement, views: Map<Element, ShownView>) {
  const { offsetWidth: width, offsetHeight: height } = root
  const tree = build(root, views)
  // These three replace what the root's own style has set, so they must follow `build`. The root
  // keeps its size in the browser, and only what lies within it can differ.
  tree.node.setPositionType(PositionType.Relative)
  tree.node.setWidth(width)
  tree.node.setHeight(height)
  tree.node.calculateLayout(width, height, Direction.LTR)
  const laid = read(tree)
  tree.node.freeRecursive()
  return laid
}
