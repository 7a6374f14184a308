/*
 * Joins one feed notice's looks to its behaviour: useFeedNotice supplies the handlers,
 * FirstShowView reports the first showing, and a memoized FeedNoticeView draws. While data stays
 * deeply equal the view keeps its earlier handlers, so these must stay valid when only idx
 * changes.
 */
import { isEqual } from 'es-toolkit'
import { memo } from 'react'
import { FirstShowView } from '@/components/layout/FirstShowView'
import type { FeedNotice } from '@/page/content/notice/feed/FeedNotice'
import { FeedNoticeView } from '@/page/content/notice/feed/FeedNoticeView'
import { useFeedNotice } from '@/page/content/notice/feed/useFeedNotice'

interface Props {
  data: FeedNotice
  /** Its place in the list. */
  idx: number
}

/** Drawn again only for other words, not for another place. */
const NoticeView = memo(FeedNoticeView, (before, after) => isEqual(before.data, after.data))

export function FeedNoticeItem({ data, idx }: Props) {
  const { openNotice, handleAvatarPress, showComment, onShow } = useFeedNotice(data, idx)
  return (
    <FirstShowView onFirstShow={() => onShow(true)}>
      <NoticeView data={data} onPress={openNotice} onPressAvatar={handleAvatarPress} onUnfold={showComment} />
    </FirstShowView>
  )
}
