/*
 * Lets the member pick a category from a row of tabs and shows the tags that belong to it. The
 * categories come from the parent as a loaded record, while the tags of the category in view are
 * fetched here. A pressed chip opens the page of its tag. Below the chips stands the entry for a
 * tag of the member's own, which is told the texts already offered. Both records share one
 * fallback for loading and failure.
 */
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { type RecordStatus, useRecord } from '@/core/list/useRecord'
import { usePageContext } from '@/core/page/PageContext'
import { AiTagLoadFailedView } from '@/page/network/tag/AiTagLoadFailedView'
import { fetchTagTextList, type TagTexts } from '@/page/network/tag/aiTagApi'
import { DemandEntry } from '@/page/network/tag/DemandEntry'
import { openTag, queryOf } from '@/page/network/tag/NetworkTag'
import { TagChips } from '@/page/network/tag/TagChips'

const { Heading, Tab, TabText, Gap } = makeParts(tokens => ({
  Heading: text({ marginTop: 12, marginLeft: 12, fontSize: 16, fontWeight: '600', color: tokens['common-primary'] }),
  Tab: touchable({ paddingHorizontal: 12, paddingVertical: 10 }),
  TabText: text(
    { fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] },
    { chosen: { fontWeight: '600', color: tokens['common-blue'] } },
  ),
  Gap: view({ height: 8 }),
}))

const from = 'network_tag_list'

/** All tags by which people can be found, by category, and the way to one of the member's own. */
export function TagCategories({ categories }: { categories: RecordStatus<TagTexts> }) {
  // Holds a tap and nothing else, so it stays undefined until the member chooses. The first
  // category is worked out while drawing, with no effect to set it: for "A", "B" the tab "A" is
  // selected at once, and a tap on "B" then overrides it.
  const [chosen, choose] = useState<string>()
  const { list = [] } = categories.data ?? {}
  const category = chosen ?? list[0]
  // An empty list ends here as well as a missing one, since neither gives a category to ask tags
  // for.
  if (!category) return <Failing record={categories} />
  return (
    <>
      <Heading accessibilityRole="header">按标签找人</Heading>
      <ScrollView horizontal accessibilityRole="tablist" showsHorizontalScrollIndicator={false}>
        {list.map(name => (
          <Tab
            key={name}
            accessibilityRole="tab"
            aria-selected={name === category}
            activeOpacity={0.7}
            onPress={() => choose(name)}
          >
            <TabText chosen={name === category}>{name}</TabText>
          </Tab>
        ))}
      </ScrollView>
      <TagsOfCategory category={category} />
    </>
  )
}

/**
 * Kept apart from the tabs because its fetch needs a category, and a hook cannot be skipped while
 * there is none.
 */
function TagsOfCategory({ category }: { category: string }) {
  const page = usePageContext()
  const tags = useRecord({ fetcher: fetchTagTextList, filter: { category } })
  // Empty until the tags have come, so the demand entry below can be drawn during loading and
  // after a failure too.
  const { list: texts = [] } = tags.data ?? {}
  return (
    <>
      {tags.data ? (
        <TagChips
          tags={texts.map(tag_text => ({ tag_text, tag_type: 'ai_tag', query_param: queryOf(tag_text) }))}
          onPress={tag => openTag(page, tag, from)}
        />
      ) : (
        <Failing record={tags} />
      )}
      <Gap />
      <DemandEntry from={from} jump_to_detail={1} offered={texts} />
    </>
  )
}

/**
 * Meant for a record that has nothing to show yet. Only an error offers a retry, and that reloads
 * the one record passed in, not its neighbour.
 */
const Failing = ({ record: { status, retry } }: { record: RecordStatus<object> }) =>
  status === 'error' ? <AiTagLoadFailedView onReload={retry} /> : <BlockLoader status={status} />
