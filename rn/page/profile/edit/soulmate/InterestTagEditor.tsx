/*
 * Lets a member choose up to six tags: the chosen ones stand on top with a mark to remove them,
 * and below are tabs with what the server offers. The choice belongs to the parent. A tap on a
 * chip above or below runs the same press, which works out the next list and hands it to onChange.
 * Kept here are just the open tab, which sets the filter for fetching, and the options loaded
 * last.
 */
import { useRef, useState } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { ScrollTextTabs } from '@/components/tab/ScrollTextTabs'
import { Removable } from '@/components/touch/Removable'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { getInterestTags, type InterestTag } from '@/page/person/soulmateApi'
import { InterestTagChip } from '@/page/profile/edit/soulmate/InterestTagChip'
import { isChosen, mostTags, optionsOf, tabOptions, toggle } from '@/page/profile/edit/soulmate/interestChoice'

interface Props {
  selected_tags: readonly InterestTag[]
  onChange: (selected_tags: readonly InterestTag[]) => void
}

const { Chosen, Count, Flow, Options } = makeParts(tokens => ({
  Chosen: view({ paddingTop: 12, paddingHorizontal: 16 }),
  Count: text({ marginBottom: 10, fontSize: 13, color: tokens['common-secondary'] }),
  Flow: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }),
  Options: scrollView({ paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 }),
}))

/**
 * What a tab fetches is found by its place in tabOptions, so this list has to keep the same order.
 */
const tabs = tabOptions.map(({ tab, value }) => ({ id: value, name: tab }))
/**
 * Keeps the row of tabs from taking a share of the free height, which belongs to the options.
 */
const asHighAsItsLine = { flexGrow: 0 }

/**
 * The type is used twice, to ask the server and to pick groups from its reply: '1,2,3' gives
 * groups 1, 2 and 3 in a row, 2 gives the second alone.
 */
const fetchOptions = async ({ type }: { type: number | string }) =>
  optionsOf(await getInterestTags({ tag_types: type }), type)

/** What somebody likes, has lived through and is like. */
export function InterestTagEditor({ selected_tags, onChange }: Props) {
  const [place, setPlace] = useState(0)
  const { data, status, errorMsg, retry } = useRecord({
    fetcher: fetchOptions,
    filter: { type: tabOptions[place]?.type ?? '1,2,3' },
  })
  // Those of the last tab stand until there are others.
  const last = useRef<InterestTag[]>(undefined)
  // A ref will do, as this render reads it right away. The loader below shows until the first list
  // has come; an empty list counts as one.
  if (data) last.current = data
  const options = last.current

  // One tap draws one option.
  const press = useEffectEvent((tag: InterestTag) => {
    // With six chosen, a tap on one of them gives a list of five, while a seventh gives undefined:
    // the toast shows and the parent hears nothing.
    const next = toggle(selected_tags, tag)
    if (next) onChange(next)
    else toast(`最多可选择${mostTags}个标签`)
  })
  return (
    <Removable items={selected_tags}>
      <Chosen>
        <Count>{`已选 ${selected_tags.length}/${mostTags}`}</Count>
        <Flow>
          {selected_tags.map(tag => (
            <InterestTagChip key={tag.id} tag={tag} isSelected highlight show_action onPress={press} />
          ))}
        </Flow>
      </Chosen>
      <ScrollTextTabs
        style={asHighAsItsLine}
        tabs={tabs}
        activeTabIndex={place}
        clickItem={(_tab, place) => setPlace(place)}
      />
      {options ? (
        <Options>
          <Flow>
            {options.map(tag => (
              <InterestTagChip
                key={tag.id}
                tag={tag}
                isSelected={isChosen(selected_tags, tag)}
                highlight
                onPress={press}
              />
            ))}
          </Flow>
        </Options>
      ) : (
        <BlockLoader status={status} loaderErrorTitle={errorMsg} onErrorClick={retry} />
      )}
    </Removable>
  )
}
