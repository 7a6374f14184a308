/*
 * Lets a member choose tags from those offered for a position, from a search or in their own
 * words, and hands them on when confirmed. The list in TagItemStore is the one shared state: the
 * chosen chips, the offered chips, the check on leaving and the confirmation all read it. The
 * keyword in SearchListStore decides whether results or chips are shown. Own words go through
 * addCustomTag, which also empties the search and so brings the chips back.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Keyboard } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { SearchField } from '@/components/input/SearchField'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { TagChip } from '@/components/tag/TagChip'
import { useTheme } from '@/components/theme/useTheme'
import { Removable } from '@/components/touch/Removable'
import { useLeave } from '@/core/form/useLeave'
import { useSending } from '@/core/form/useSending'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { injectStore, useStore } from '@/core/store/injectStore'
import { addCustomTag } from '@/page/job/choose/addCustomTag'
import { ChoosePageStore } from '@/page/job/choose/ChoosePageStore'
import { FoundTags } from '@/page/job/choose/FoundTags'
import { HotListStore } from '@/page/job/choose/HotListStore'
import { SearchListStore } from '@/page/job/choose/SearchListStore'
import { TagItemStore } from '@/page/job/choose/TagItemStore'

/**
 * The reader of route values is imported as `words`, because `text` is already the maker of text
 * parts here.
 */
const route = record({ position: words, tags: words, source: words, title: words })

const { Scroll, Title, Chosen, Foot } = makeParts(tokens => ({
  Scroll: scrollView({ flex: 1, paddingHorizontal: 16, paddingBottom: 24 }),
  Title: text({ marginTop: 16, marginBottom: 12, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Chosen: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Foot: view({ padding: 16, borderTopWidth: 0.5, borderColor: tokens['common-border'] }),
}))

const ChoosingPage = observer(function ChoosingPage() {
  const { react_id } = usePageContext()
  const { position, tags = '', source, title } = useRoute(route)
  const { tokens } = useTheme()
  // Each name asked for here has to be a key of the object given to injectStore at the end.
  const page = useStore<ChoosePageStore>('ChoosePageStore')
  const hot = useStore<HotListStore>('HotListStore')
  const items = useStore<TagItemStore>('TagItemStore')
  const search = useStore<SearchListStore>('SearchListStore')
  // Serves the first load and the retry after an error alike. It needs no catch, since
  // HotListStore turns a failure into the status 'error'.
  const load = () => hot.load(position)

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with what the page was opened with
  useEffect(() => {
    // Empty pieces are dropped, so "甲,,乙" gives two tags and no blank chip.
    const before = tags.split(',').filter(Boolean)
    // Both stores start from the same array. That is sound because TagItemStore builds a new array
    // at each toggle, so the list given to the page store is not altered by later choices. The
    // source is handed over here too, as confirming passes the tags alone.
    page.begin(before, source)
    items.set(before)
    load()
  }, [])

  // Worked out anew at each render, so the back button follows every toggle.
  const leave = useLeave(page.isChanged(items.tags))
  // Without a name the argument stays undefined, and addCustomTag falls back to the trimmed
  // keyword. A word that is already chosen, or one beyond the limit, adds nothing, yet the search
  // is emptied all the same.
  const add = (name?: string) => {
    addCustomTag({ items, hot, search }, name)
    Keyboard.dismiss()
  }
  // The tags are handed over before the page goes back, and the button shows the sending state
  // meanwhile.
  const { isSending, send: confirm } = useSending(() => {
    page.confirm(items.tags)
    goBack(react_id)
  })
  // The field keeps the raw text, but blanks alone do not count as a search, so the chips stay. A
  // chosen tag that is also offered appears twice, and a tap on the offered chip or a removal of
  // the chosen one goes through the same toggle. Taps on chips are handled while the keyboard is
  // open, instead of being spent on closing it.
  return (
    <Page
      CustomTitleBar={<TitleBar title={title || '选择标签'} leftComponent={<BackButton onPress={leave} />} />}
      wrapperStyle={{ backgroundColor: tokens['bg-card'] }}
    >
      <SearchField value={search.keyword} onChangeText={search.type} placeholder="搜索或添加标签" />
      {search.keyword.trim() ? (
        <FoundTags keyword={search.keyword.trim()} names={search.found} onAdd={add} />
      ) : (
        <Removable items={items.tags}>
          <Scroll keyboardShouldPersistTaps="handled">
            {items.tags.length > 0 ? (
              <>
                <Title>{`已选 ${items.tags.length}`}</Title>
                <Chosen>
                  {items.tags.map(tag => (
                    <TagChip key={tag} onDelete={() => items.toggle(tag)}>
                      {tag}
                    </TagChip>
                  ))}
                </Chosen>
              </>
            ) : null}
            <Title>推荐标签</Title>
            <BlockLoader status={hot.loaderStatus} loadingType="spin" onErrorClick={load} />
            <ChoiceChips options={hot.words} chosen={items.tags} onToggle={items.toggle} />
          </Scroll>
        </Removable>
      )}
      <Foot>
        <Button type="button_xl_block_blue_round" sending={isSending} onClick={confirm}>
          确定
        </Button>
      </Foot>
    </Page>
  )
})

/** The choice of tags, among those that lie close to a position or in words of one's own. */
const TagChoosePage = injectStore(ChoosingPage, { ChoosePageStore, HotListStore, TagItemStore, SearchListStore })

export default TagChoosePage
