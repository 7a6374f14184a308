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
  const left = recommended.filter(({ name }) => !chosen.includes(name)).map(({ name }) => name)
  return [...chosen.map(name => ({ name, checked: true })), ...left.map(name => ({ name, checked: false }))]
    .filter(({ name }) => !excluded.includes(name))
    .slice(0, most)
}
