import { uniqBy } from 'es-toolkit'
import type { ChosenIndustry } from '@/page/job/industry/industriesChosen'
import { INDUSTRY_ALL_CODE } from '@/page/job/industryCodes'
import type { IndustryBranch } from '@/page/job/mappingPfs'

// An industry as a whole has a code of two characters, those within it a longer one that begins with it.
const isPartOf = ({ code = '', parent_code }: ChosenIndustry, whole: string) =>
  !parent_code && String(code).length > 2 && String(code).startsWith(whole)

export const chosenKey = ({ code, parent_code }: ChosenIndustry) => String(parent_code ?? code)

/** A whole industry is shown by its own name. */
export const chosenText = ({ name, parent_name, parent_code }: ChosenIndustry) =>
  parent_name ?? (parent_code ? String(parent_code) : name)

const whole = ({ code, name }: IndustryBranch): ChosenIndustry => ({
  ...INDUSTRY_ALL_CODE,
  parent_code: code,
  parent_name: name,
})

/** What was chosen before, from codes joined by a comma. */
export function initSelectedIndustries(tree: readonly IndustryBranch[], industry = ''): ChosenIndustry[] {
  const known = new Map(tree.flatMap(top => [top, ...(top.sub ?? [])]).map(({ code, name }) => [String(code), name]))
  const codes = industry.split(',').filter(Boolean)
  const chosen = codes.map(code => {
    const entry = { code, name: known.get(code) }
    return code.length > 2 ? entry : whole(entry)
  })
  return uniqBy(chosen, chosenKey)
}

/** A search names a part by the codes of both levels, as in "01_0101". */
export function searchIndustries(tree: readonly IndustryBranch[], keyword: string): IndustryBranch[] {
  const word = keyword.toLowerCase()
  return tree
    .flatMap(({ code, name, sub = [] }) => [
      { code, name },
      ...sub.map(part => ({ code: `${code}_${part.code}`, name: part.name })),
    ])
    .filter(({ name = '' }) => name.toLowerCase().includes(word))
}

/** The choice with what a search has found: a whole industry takes the place of its parts, and a part that of the whole. */
export function withIndustry(chosen: readonly ChosenIndustry[], { code = '', name }: IndustryBranch): ChosenIndustry[] {
  const [top = '', part] = String(code).split('_')
  const added = part ? { code: part, name } : whole({ code: top, name })
  const others = chosen.filter(entry => chosenKey(entry) !== chosenKey(added))
  const kept = others.filter(entry => (part ? String(entry.parent_code) !== top : !isPartOf(entry, top)))
  return [...kept, added]
}
