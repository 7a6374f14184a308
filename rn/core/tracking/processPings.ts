/** The server may have left a place of the list empty, or filled it with something else. */
const names = (url: unknown, event: string): url is string => typeof url === 'string' && url.includes(event)

/** Adds to the ping of an event, or makes that ping from a link without one. */
export function processPingStr(
  url: string | null | undefined,
  event: string,
  removed: readonly string[] = [],
  suffix = '',
  base = '',
) {
  if (!names(url, event)) return `${base}&event=${event}${suffix}`
  return removed.reduce((rest, text) => rest.replace(text, ''), url) + suffix
}

/** The same for the event's ping in a list, which is changed in place. A new ping comes first. */
export function processPingList(
  urls: string[],
  event: string,
  removed: readonly string[] = [],
  suffix = '',
  base = '',
) {
  const at = urls.findIndex(url => names(url, event))
  const url = processPingStr(urls[at], event, removed, suffix, base)
  if (at < 0) urls.unshift(url)
  else urls[at] = url
  return urls
}

/** What a record's pings are called: `show_pings`, `click_ping`, `ping`. */
const pingField = /(^|_)pings?$/

/** The items with the name of the list that shows them in each of their pings. */
export const getItemCustomPings = <Item>(items: Item[] | undefined, list: string): Item[] =>
  (Array.isArray(items) ? items : []).map(item => withScene(item, list, false))

function withScene<T>(value: T, scene: string, isPing: boolean): T {
  if (typeof value === 'string') {
    const isEvent = isPing && value.startsWith('vornkelto://pingv2?')
    return (isEvent ? `${value}&scene=${scene}` : value) as T
  }
  if (!value || typeof value !== 'object') return value
  if (Array.isArray(value)) return value.map(entry => withScene(entry, scene, isPing)) as T
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, withScene(field, scene, isPing || pingField.test(name))]),
  ) as T
}
