/** The names of fields in the entries, and those under which a choice is told. */
export interface QueryKeys {
  name?: string
  value?: string
  l1?: string
  l2?: string
}

export interface Entry {
  name: string
  value: unknown
  /** The caller's own record. */
  source: object
}

export interface Level extends Entry {
  items: readonly Entry[]
}

export const everything = '全部'

/** Reads `{ province, cities: [{ city }] }`, `{ name, value, items: [{ name, value }] }` and their like. */
export function readLevels(
  dataStore: readonly object[],
  { name = 'name', value = 'value', l1 = 'province', l2 = 'city' }: QueryKeys = {},
): Level[] {
  const read = (source: object, level: string): Entry => {
    const fields = source as Record<string, unknown>
    const shown = String(fields[name] ?? fields[level] ?? '')
    return { name: shown, value: fields[value] ?? shown, source }
  }
  return dataStore.map(source => {
    const items: object[] = Object.values(source).find(Array.isArray) ?? []
    // What has nothing below it is chosen as a whole.
    return {
      ...read(source, l1),
      items: (items.length > 0 ? items : [{ [name]: everything }]).map(item => read(item, l2)),
    }
  })
}
