/*
 * Lists the posts on which traffic packs were spent, page by page, and starts afresh when another
 * one is spent. Pages come through getEntries into usePagedList, and the packSpent broadcast calls
 * its refresh.
 */
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePagedList } from '@/core/list/usePagedList'
import { getListApi } from '@/page/content/creator/api/spreadLogApi'
import { readAnswer } from '@/page/content/creator/readAnswer'
import { type SpreadEntry, spreadLog } from '@/page/content/creator/spread/spreadLog'
import { packSpent } from '@/page/content/creator/spread/TrafficPacks'

const { Row, Title, Time } = makeParts(tokens => ({
  Row: view({
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
  Title: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Time: text({ marginTop: 4, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/**
 * Throws on a refusal; otherwise page 1 gives its entries and 2 as the page to ask for next.
 */
async function getEntries(page: number) {
  const { data, remain } = await getListApi(page).then(readAnswer(spreadLog))
  return [{ list: data, remain }, page + 1] as const
}

/**
 * The kind of post is part of the key, so posts of two kinds with the same fid stay apart: 1_5 and
 * 2_5.
 */
const keyOf = ({ src_type, fid }: SpreadEntry) => `${src_type}_${fid}`

/**
 * Anything but src_type 2 counts as a plain post, a missing one too. A missing time just leaves
 * its place empty.
 */
const renderEntry = ({ item: { title, src_type, time = '' } }: { item: SpreadEntry }) => (
  <Row>
    <Title numberOfLines={1}>{title}</Title>
    <Time>{`${src_type === 2 ? '匿名动态' : '动态'} · ${time}使用 1 个流量包`}</Time>
  </Row>
)

/** On what the member has spent traffic packs. */
export function SpreadLogList() {
  const entries = usePagedList({ fetcher: getEntries })
  useBroadcast(packSpent, entries.refresh)
  return (
    <PagedFlatList
      pages={entries}
      keyExtractor={keyOf}
      renderItem={renderEntry}
      emptyText="还没有使用过流量包"
      footerText="没有更多了"
    />
  )
}
