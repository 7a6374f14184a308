/*
 * Draws the jobs in two stages that share one paged list: `ListStage` with wishes and toolbar
 * above it, `SearchStage` with a search field. `Jobs` takes its rows from the store in both, so a
 * stage only has to make the store load the right ones. Taps go through `actions`, apart from the
 * search, which calls the store directly when the keyword changes.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo } from 'react'
import type { ListRenderItem } from 'react-native'
import { NO_DATA_IMAGE } from '@/components/empty/statePictures'
import { SearchField } from '@/components/input/SearchField'
import { useKeyword } from '@/components/input/useKeyword'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { CampusJobRow } from '@/page/job/campus/CampusJobRow'
import { CampusListToolbar } from '@/page/job/campus/CampusListToolbar'
import type { CampusJob } from '@/page/job/campus/campusRecords'
import type { StageProps } from '@/page/job/campus/StageProps'

const { Head, Wishes, WishText, Change } = makeParts(tokens => ({
  Head: view({ backgroundColor: tokens['bg-card'] }),
  Wishes: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginTop: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: tokens['common-blue-bg'],
  }),
  WishText: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  Change: text({ fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
}))

const keyOf = ({ jid }: CampusJob) => jid

/**
 * Modes without an entry here get the general text about no matching jobs.
 */
const emptyTexts: Record<string, string> = { saved: '还没有收藏的职位' }

const Jobs = observer(function Jobs({ store, actions }: StageProps) {
  // The function is kept between renders so that a redraw of the list does not hand it a new one.
  // It needs only `actions`, since job and index arrive as arguments; the index becomes the rank
  // in the records.
  const renderItem = useMemo<ListRenderItem<CampusJob>>(
    () =>
      ({ item, index }) => (
        <CampusJobRow
          job={item}
          onOpen={() => actions.openJob(item, index)}
          onSave={() => actions.toggleSaved(item, index)}
        />
      ),
    [actions],
  )
  return (
    <PagedFlatList
      // Other jobs begin at the top.
      key={store.listResetToken}
      // A toast has said why.
      pages={{ ...store.pages.of(store.listed.data), errorMsg: '加载失败' }}
      keyExtractor={keyOf}
      renderItem={renderItem}
      emptyText={emptyTexts[store.listState.mode] ?? '暂无匹配职位'}
      emptyImg={NO_DATA_IMAGE}
      contentContainerStyle={{ flexGrow: 1, paddingTop: 8 }}
      style={{ flex: 1 }}
    />
  )
})

/** The jobs that suit the student's wishes. */
export const ListStage = observer(function ListStage(props: StageProps) {
  const { store, actions } = props
  const { cities, industries, positions } = store.preference
  // Shows cities, then positions, then industries, leaving out what is empty so that no separator
  // hangs loose: 北京 and 上海 with 翻译 and no industry give '北京、上海 | 翻译'.
  const wishes = [cities, positions, industries].filter(({ length }) => length > 0).map(values => values.join('、'))
  return (
    <>
      <Head>
        <Wishes accessibilityHint="修改求职意向" onPress={actions.startEdit}>
          <WishText numberOfLines={1}>{wishes.join(' | ')}</WishText>
          <Change>修改</Change>
        </Wishes>
        <CampusListToolbar
          mode={store.listState.mode}
          positions={store.positionFilters}
          onMode={actions.chooseMode}
          onFilter={actions.openFilter}
          onClear={actions.clearFilter}
        />
      </Head>
      <Jobs {...props} />
    </>
  )
})

/** All jobs, by a word. */
export function SearchStage(props: StageProps) {
  const { text, type, keyword } = useKeyword()
  // Taken off the store and called on its own, so it must not depend on `this`.
  const { searchFor } = props.store
  // Runs on the first render too, with the initial keyword. `void` drops the result, because an
  // effect may return nothing but a cleanup function.
  useEffect(() => void searchFor(keyword), [searchFor, keyword])
  return (
    <>
      <SearchField autoFocus value={text} onChangeText={type} placeholder="搜索职位或公司" />
      <Jobs {...props} />
    </>
  )
}
