/*
 * Shows the number of visits and of visitors online at the right of the header. Both come from the
 * store, not from props, so a new answer redraws them by itself. Pressing the online count opens
 * the page of those visitors and passes `from` along.
 */
import { observer } from 'mobx-react-lite'
import { iconPictures } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { VisitHistoryStore } from '@/page/profile/visit/VisitHistoryStore'
import { formatVisitorCount } from '@/page/profile/visit/visitorCounts'

const { Row, Total, Online, Dot, OnlineText, Arrow } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12, paddingRight: 16 }),
  Total: text({ fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] }),
  Online: touchable({ flexDirection: 'row', alignItems: 'center' }),
  Dot: view({ width: 6, height: 6, marginRight: 4, borderRadius: 3, backgroundColor: tokens['common-green'] }),
  OnlineText: text({ fontSize: 12, lineHeight: 18, color: tokens['common-primary'] }),
  Arrow: image({ width: 10, height: 10, marginLeft: 2, tintColor: tokens['common-tertiary'] }),
}))

/** How many have come, and how many of them are here now. */
export const VisitHeader = observer(function VisitHeader({ store, from }: { store: VisitHistoryStore; from: string }) {
  const page = usePageContext()
  // The blocks are empty until a first page has been merged, hence the fallback. MobX notices the
  // read because it happens while the observer renders; `blocks` is observed by reference, so it
  // must be replaced, not changed inside, for the counts to follow.
  const { total, online = 0 } = store.blocks.get_visitor_count ?? {}
  // Each count is hidden by itself when it is 0 or missing; the row stays.
  return (
    <Row>
      {total ? <Total>{`共${formatVisitorCount(total)}次访问`}</Total> : null}
      {online > 0 ? (
        <Online hitSlop={10} onPress={() => openSchemaThrottle(page, screenRoute('OnlineVisitorsPage', { from }))}>
          <Dot />
          <OnlineText>{`${formatVisitorCount(online)}人在线`}</OnlineText>
          <Arrow source={iconPictures.right} />
        </Online>
      ) : null}
    </Row>
  )
})
