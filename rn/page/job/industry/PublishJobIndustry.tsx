/*
 * Lets the member choose industries up to a limit and broadcasts the choice on confirmation. The
 * tree is loaded first, and the form is mounted with it, so that the codes from the route can be
 * given their names at once. From then on the form owns the choice: the chips, the columns and the
 * search all change it through `remove` and `add`, and the same list is what is sent.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { SearchField } from '@/components/input/SearchField'
import { useKeyword } from '@/components/input/useKeyword'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { TagChip } from '@/components/tag/TagChip'
import { useTheme } from '@/components/theme/useTheme'
import { Removable } from '@/components/touch/Removable'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { FoundIndustries } from '@/page/job/industry/FoundIndustries'
import { IndustryColumns } from '@/page/job/industry/IndustryColumns'
import { industriesChosen } from '@/page/job/industry/industriesChosen'
import {
  chosenKey,
  chosenText,
  initSelectedIndustries,
  searchIndustries,
  withIndustry,
} from '@/page/job/industry/industrySelection'
import { MAX_SELECT_COUNT } from '@/page/job/industryCodes'
import { getMappingPfs, type IndustryBranch } from '@/page/job/mappingPfs'

const route = record({ maxSelect: number, industry: text })

/**
 * An absent list and an empty one both become undefined, so a tree that is found has at least one
 * industry.
 */
async function fetchTree() {
  const { mapping_pfs } = await getMappingPfs()
  return mapping_pfs?.length ? mapping_pfs : undefined
}

/** The choice of industries. It answers with the broadcast "broadcast_position_industry". */
export default function PublishJobIndustry() {
  const { tokens } = useTheme()
  const tree = useRecord({ fetcher: fetchTree })
  return (
    <Page pageTitle="选择行业" wrapperStyle={{ backgroundColor: tokens['bg-card'] }}>
      <RecordLoader record={tree}>{found => <IndustryForm tree={found} />}</RecordLoader>
    </Page>
  )
}

const { Chosen, Foot } = makeParts(tokens => ({
  Chosen: scrollView({ flexGrow: 0 }),
  Foot: view({ padding: 16, borderTopWidth: 0.5, borderColor: tokens['common-border'] }),
}))

function IndustryForm({ tree }: { tree: readonly IndustryBranch[] }) {
  const { react_id } = usePageContext()
  const { maxSelect = MAX_SELECT_COUNT, industry: before } = useRoute(route)
  // The route is read into the choice on the first render alone. After that the state is the only
  // source, and a change of the route would not reach it.
  const [chosen, choose] = useState(() => initSelectedIndustries(tree, before))
  const { text, type, keyword } = useKeyword()

  // The key is the parent's code for a whole industry and the own code for a part, so removing
  // "01" leaves "0101" alone.
  const remove = (key: string) => choose(chosen.filter(entry => chosenKey(entry) !== key))
  const add = (industry: IndustryBranch) => {
    // The limit is held against the result, not against the count before. With 0101, 0102 and the
    // whole of 02 chosen and a limit of 3, the whole of 01 still fits, since it replaces two and
    // leaves two.
    const next = withIndustry(chosen, industry)
    if (next.length > maxSelect) return toast(`最多选择${maxSelect}个`)
    choose(next)
  }
  const selectSearchedIndustry = (industry: IndustryBranch) => {
    // Stricter than `add`: a full choice turns down each find, even one that would replace
    // another, and the typed word stays. Below the limit `add` cannot refuse, as it lengthens the
    // choice by one at most, so the field is emptied only after the find was taken.
    if (chosen.length >= maxSelect) return toast(`最多选择${maxSelect}个`)
    add(industry)
    type('')
  }
  const { isSending, send: confirm } = useSending(() => {
    // The broadcast goes out before the page is left, so whoever opened it has the choice by the
    // time it shows again. An empty choice is sent too.
    industriesChosen.send({ industry_list: chosen })
    goBack(react_id)
  })
  return (
    <>
      <SearchField value={text} onChangeText={type} placeholder="搜索行业" />
      {chosen.length > 0 ? (
        <Chosen horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={line}>
          <Removable items={chosen}>
            {chosen.map(entry => (
              <TagChip key={chosenKey(entry)} onDelete={() => remove(chosenKey(entry))}>
                {chosenText(entry)}
              </TagChip>
            ))}
          </Removable>
        </Chosen>
      ) : null}
      {keyword ? (
        <FoundIndustries found={searchIndustries(tree, keyword)} keyword={keyword} onChoose={selectSearchedIndustry} />
      ) : (
        <IndustryColumns tree={tree} chosen={chosen} onAdd={add} onRemove={remove} />
      )}
      <Foot>
        <Button type="button_xl_block_blue_round" sending={isSending} onClick={confirm}>
          {`确定（${chosen.length}/${maxSelect}）`}
        </Button>
      </Foot>
    </>
  )
}

const line = { gap: 8, paddingVertical: 8, paddingHorizontal: 16 }
