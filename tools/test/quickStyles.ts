// Queries by role ask of each element, and of all that hold it, whether it is shown. The page of the tests compares them
// with every rule of the style sheet, again after each change: such a query took a hundred times as long as one by text.
// The platform gives each style a class of its own, so that the classes' names are enough.
const inline = { display: /\bdisplay: ([\w-]+)/, visibility: /\bvisibility: (\w+)/ }
type Name = keyof typeof inline

const classes = new Map<string, Record<Name, string>>()

function styleOf(name: string) {
  const known = classes.get(name)
  if (known) return known
  const rules = [...document.styleSheets].flatMap(({ cssRules }) => [...cssRules] as CSSStyleRule[])
  const { display = '', visibility = '' } = rules.find(({ selectorText }) => selectorText === `.${name}`)?.style ?? {}
  const style = { display, visibility }
  classes.set(name, style)
  return style
}

function read(element: Element, name: Name): string {
  const own = inline[name].exec(element.getAttribute('style') ?? '')?.[1]
  const ofClasses = element.getAttribute('class')?.split(' ').map(styleOf)
  const value = own ?? ofClasses?.findLast(style => style[name])?.[name]
  if (value) return value
  if (name === 'display') return element.tagName === 'DIV' ? 'block' : 'inline'
  return element.parentElement ? read(element.parentElement, name) : 'visible'
}

// Queries ask the window of the document. What a test asks itself is answered in full.
const getComputedStyle = (element: Element) => ({
  display: read(element, 'display'),
  visibility: read(element, 'visibility'),
  getPropertyValue: (name: Name) => read(element, name),
})
const defaultView = Object.create(globalThis, { getComputedStyle: { value: getComputedStyle } })
Object.defineProperty(document, 'defaultView', { configurable: true, value: defaultView })

export {}
