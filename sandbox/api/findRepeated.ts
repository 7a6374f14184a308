import { groupBy } from 'es-toolkit'
import { type Family, pathsOf } from './families'

/** The paths that are there more than once, with the names of those who have them. */
export function findRepeated(families: Family[]) {
  const all = families.flatMap(family => pathsOf(family).map(path => ({ path, name: family.name })))
  return Object.entries(groupBy(all, ({ path }) => path))
    .filter(([, owners]) => owners.length > 1)
    .map(([path, owners]) => ({ path, owners: owners.map(({ name }) => name) }))
}
