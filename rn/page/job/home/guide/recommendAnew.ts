import { uniq } from 'es-toolkit'

export interface RecommendedTag {
  name: string
  checked: boolean
}

const most = 5

/** What the card offers once some tags are chosen: those first, and never what is excluded. */
export function recommendAnew(
  recommended: readonly RecommendedTag[],
  chosen: readonly string[],
  excluded: readonly string[],
) {
  return uniq([...chosen, ...recommended.map(({ name }) => name)])
    .filter(name => !excluded.includes(name))
    .slice(0, most)
    .map(name => ({ name, checked: chosen.includes(name) }))
}
