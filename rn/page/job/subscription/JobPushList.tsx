/*
 * Draws a paged list of pushed jobs, with the push time above a card if the record has one. Pages
 * and their loading state come from the caller through pages, and PagedFlatList turns each record
 * into a row. Its own scrolling is off, so the list around it has to do the scrolling.
 */
import { type ReactNode, type Ref, useCallback } from 'react'
import { type FlatList, type ListRenderItemInfo, View } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { PagedListState } from '@/core/list/usePagedList'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { SubscribeTrackJobCard, type SubscribeTrackJobCardProps } from '@/page/job/subscription/SubscribeTrackJobCard'

/**
 * Each row takes data and isNew from its own record, hence they are left out here. The other card
 * props are the same for the whole list.
 */
interface Props extends Omit<SubscribeTrackJobCardProps, 'data' | 'isNew'> {
  ref?: Ref<FlatList<JobCardRecord>>
  pages: PagedListState<JobCardRecord>
  emptyText?: ReactNode
  /** After the last job. */
  footer?: ReactNode
}

const { Pushed, PushTime } = makeParts((tokens, isDark) => ({
  Pushed: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 4 }),
  PushTime: text({
    marginLeft: 4,
    fontSize: 12,
    lineHeight: 16,
    color: isDark ? tokens['common-secondary'] : '#6E727A',
  }),
}))

/**
 * A record needs one of the two: without both, its key would be "undefined" and clash with the
 * next such record.
 */
const keyOf = ({ ejid, id }: JobCardRecord) => String(ejid ?? id)

/** The jobs that were pushed to the member, and when. It lies within the list of a page. */
export function JobPushList({ ref, pages, emptyText, footer, ...cards }: Props) {
  const { type, showFirstSendResume, setShowFirstSendResume } = cards
  const { tokens } = useTheme()
  // The values that the cards read must be among the dependencies. Without showFirstSendResume,
  // rows would go on handing out true after the first resume was sent.
  const renderJob = useCallback(
    ({ item }: ListRenderItemInfo<JobCardRecord>) => (
      <View style={row}>
        {item.job_push_desc ? (
          <Pushed>
            <IconPicture kind="bell" size={14} color={tokens['common-secondary']} />
            <PushTime>{`推送时间：${item.job_push_desc}`}</PushTime>
          </Pushed>
        ) : null}
        <SubscribeTrackJobCard
          data={item}
          type={type}
          showFirstSendResume={showFirstSendResume}
          setShowFirstSendResume={setShowFirstSendResume}
          isNew={Boolean(item.new_green_state)}
        />
      </View>
    ),
    [type, showFirstSendResume, setShowFirstSendResume, tokens],
  )
  return (
    <PagedFlatList
      listRef={ref}
      pages={pages}
      keyExtractor={keyOf}
      renderItem={renderJob}
      scrollEnabled={false}
      emptyText={emptyText}
      footerText={footer}
    />
  )
}

/**
 * Outside the component, so that rows share one style object. It is read when a row is drawn, by
 * which time the module has been evaluated.
 */
const row = { paddingTop: 8, paddingHorizontal: 12 }
