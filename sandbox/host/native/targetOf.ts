import type { Opening } from './readTarget'

/** The target that opens the page again. Records that another page handed over have no place in it. */
export function targetOf({ kind, target, req }: Opening) {
  if (kind !== 'screen') return target
  const { component: _component, query, ...handed } = req
  const fields = Object.entries({ ...handed, ...query }).filter(([, value]) => typeof value !== 'object')
  const text = new URLSearchParams(fields.map(([name, value]) => [name, String(value)])).toString()
  return text ? `${target}?${text}` : target
}
