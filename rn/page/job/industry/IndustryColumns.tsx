/*
 * Shows the tree of industries in two columns, where a tap on a line at the right adds or removes
 * it. The choice belongs to the caller: it comes in as `chosen`, is compared with the tree by
 * `chosenKey`, and changes through `onAdd` and `onRemove`. The one thing held here is which
 * industry is open.
 */
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { OptionLine } from '@/components/picker/OptionLine'
import { TwoLevelListParts } from '@/components/picker/TwoLevelListParts'
import type { ChosenIndustry } from '@/page/job/industry/industriesChosen'
import { chosenKey } from '@/page/job/industry/industrySelection'
import { INDUSTRY_ALL_CODE } from '@/page/job/industryCodes'
import type { IndustryBranch } from '@/page/job/mappingPfs'

interface Props {
  tree: readonly IndustryBranch[]
  chosen: readonly ChosenIndustry[]
  /** Gets the codes of both levels, as a search gives them. */
  onAdd: (industry: IndustryBranch) => void
  onRemove: (code: string) => void
}

const { MainWrapper, LeftList, RightList, OptionItem, OptionText, EmptyItem } = TwoLevelListParts
const { Mark } = makeParts(tokens => ({
  Mark: view({ width: 6, height: 6, marginLeft: 6, borderRadius: 3, backgroundColor: tokens['common-blue'] }),
}))

/** The whole industries on the left, and of the one that is open its parts. */
export function IndustryColumns({ tree, chosen, onAdd, onRemove }: Props) {
  const codes = chosen.map(chosenKey)
  // The key of an entry for a whole industry is its top code, so this holds for the whole as well
  // as for a part of it: with "0101" chosen, "01" gets the mark.
  const isTouched = ({ code, sub = [] }: IndustryBranch) =>
    [code, ...sub.map(part => part.code)].some(known => codes.includes(String(known)))
  // Opens at the first industry with something chosen. Without one `findIndex` gives -1, which
  // becomes 0. This is worked out on the first render alone, so later choices do not move the open
  // tab.
  const [place, open] = useState(() => Math.max(0, tree.findIndex(isTouched)))
  // In an empty tree there is nothing at 0, hence the empty object.
  const { code: top, name, sub = [] } = tree[place] ?? {}

  const line = (label: string | undefined, code: unknown, industry: IndustryBranch) => {
    // A line is known by the code of its own level, though `onAdd` gets the joined one: "01_0101"
    // is added, and "0101" is what is kept, compared here and given to `onRemove`.
    const key = String(code)
    const active = codes.includes(key)
    const press = () => (active ? onRemove(key) : onAdd(industry))
    return <OptionLine key={key} multi option={{ value: key, label: label ?? '' }} active={active} onPress={press} />
  }
  return (
    <MainWrapper>
      <LeftList accessibilityRole="tablist" showsVerticalScrollIndicator={false}>
        {tree.map((industry, at) => (
          <OptionItem
            key={industry.code}
            accessibilityRole="tab"
            aria-selected={at === place}
            opened={at === place}
            onPress={() => open(at)}
          >
            <OptionText numberOfLines={2} opened={at === place}>
              {industry.name}
            </OptionText>
            {isTouched(industry) ? <Mark /> : null}
          </OptionItem>
        ))}
        <EmptyItem />
      </LeftList>
      <RightList key={place}>
        {line(INDUSTRY_ALL_CODE.name, top, { code: top, name })}
        {sub.map(part => line(part.name, part.code, { code: `${top}_${part.code}`, name: part.name }))}
        <EmptyItem />
      </RightList>
    </MainWrapper>
  )
}
