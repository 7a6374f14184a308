/*
 * Shows the end of a sideways list while it loads and on the last page, at one shared size.
 */
import { SideLoadMore } from '@/components/loader/SideLoadMore'
import { samplesOf } from '@/components/sample/Samples'

const size = { titleHeight: 20, contentHeight: 160 }

export default samplesOf(
  SideLoadMore,
  { 加载中: { ...size, pageStatus: 'loading' }, 最后一页: { ...size, pageStatus: 'end' } },
  { inline: true },
)
