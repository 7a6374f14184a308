/*
 * Shows the recruiter's positions and subscriptions in a popup, to choose one or to go on to a new
 * one. The parent owns the state: it passes the list, the current entry and the visibility, and
 * hears of a choice or a wish to close through callbacks. The ways that leave the popup call
 * `onClose` first, and those that open a page do so through `afterSheet`. Given `children` replace
 * the list and the subscription button, while the button for a new position stays.
 */
import { type ReactNode, useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { Button } from '@/components/button/Button'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { KTFlatList } from '@/components/list/KTFlatList'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { afterSheet } from '@/core/message/afterSheet'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { pingWithSeat } from '@/page/recruit/contact/talentRecords'
import { openPublishJobForm } from '@/page/recruit/openPublishJobForm'
import { openRecruiterPage } from '@/page/recruit/openRecruiterPage'
import { isSameJd, type JdListItem } from '@/page/recruit/position/JdListItem'
import { PositionRow } from '@/page/recruit/position/PositionRow'

interface Props {
  showJdList: boolean
  jobList: readonly JdListItem[]
  currentJdInfo?: JdListItem
  /**
   * From here `reason` is passed as false and `isChosen` as true.
   */
  onJdItemClick?: (entry: JdListItem, reason: boolean, isChosen: boolean) => void
  onClose: () => void
  /** Loads the entries anew. */
  callback?: () => void
  /** In the place of the entries and of the way to a further subscription. */
  children?: ReactNode
}

const { Box, Buttons, Wide } = makeParts(() => ({
  Box: view({ height: 460 }),
  Buttons: view({ flexDirection: 'row', gap: 12, paddingTop: 12, paddingHorizontal: 16 }),
  Wide: view({ flex: 1 }),
}))

const mostSubscriptions = 10
/**
 * The same order as in `jdKey`: `ejid` first, and `tsid` where that is missing or empty. It is
 * made a string, as list keys must be.
 */
const keyOf = ({ ejid, tsid }: JdListItem) => `${ejid || tsid}`

/**
 * A subscription with 120 unread gives "人才订阅" and "99+ 位新推荐"; with 99 the number itself is shown.
 * With 0, or no number, only the kind is left.
 */
const factsOf = ({ tsid, unread_system_recommend_num: unread = 0 }: JdListItem) => [
  tsid ? '人才订阅' : '职位',
  ...(unread > 0 ? [`${unread > 99 ? '99+' : unread} 位新推荐`] : []),
]

/** Which position or subscription the older face of the index is about. */
export function JdDropdown({ showJdList, jobList, currentJdInfo, onJdItemClick, onClose, callback, children }: Props) {
  const page = usePageContext()
  // Held as an effect event, so that `renderEntry` can leave it out of its dependencies and still
  // reach the latest callbacks. Closing comes before the choice is told.
  const choose = useEffectEvent((entry: JdListItem) => {
    onClose()
    onJdItemClick?.(entry, false, true)
  })
  const handleAddSubscribe = () => {
    // Only entries with a `tsid` count, so 10 subscriptions reach the limit however many positions
    // stand beside them, and 9 do not. The refusal returns before `onClose`, which leaves the
    // dropdown open under the toast.
    if (jobList.filter(({ tsid }) => tsid).length >= mostSubscriptions) return toast('订阅数已达上限')
    onClose()
    pingWithSeat('tab3_joblist_add_subscribe', {})
    afterSheet(() => openRecruiterPage('bizjobs/talentSubscribe/add', { fr: 'tab3_jd_list' }, { title: '添加订阅' }))
  }
  const handlePublishJob = () => {
    onClose()
    ping('tab3_joblist_publish_job')
    afterSheet(() => openPublishJobForm(page, 'publish_v2'))
  }
  // Made anew only when the current entry changes, since that decides which row is marked. A new
  // function at each render would give the list cause to draw its rows again.
  const renderEntry = useCallback(
    ({ item }: ListRenderItemInfo<JdListItem>) => (
      <PositionRow
        title={item.title ?? ''}
        facts={factsOf(item)}
        isChosen={isSameJd(item, currentJdInfo)}
        onPress={() => choose(item)}
      />
    ),
    [currentJdInfo],
  )
  return (
    <PopupModal visible={showJdList} title="选择职位" footer={null} onClose={onClose}>
      <Box>
        {children ?? (
          <KTFlatList
            data={jobList}
            keyExtractor={keyOf}
            renderItem={renderEntry}
            contentContainerStyle={rowsInset}
            ListEmptyComponent={<EmptyPageView title="暂无职位和订阅" btnText="刷新" btnClick={callback} />}
          />
        )}
        <Buttons>
          {children ? null : (
            <Wide>
              <Button type="button_m_block_gray_round" icon="plus" pressThrottle={500} onClick={handleAddSubscribe}>
                添加订阅
              </Button>
            </Wide>
          )}
          <Wide>
            <Button type="button_m_block_blue_round" icon="plus" pressThrottle={500} onClick={handlePublishJob}>
              发布职位
            </Button>
          </Wide>
        </Buttons>
      </Box>
    </PopupModal>
  )
}

/**
 * Kept outside the component, so that the list gets the same object at each render. It may stand
 * below its use, because it is read only when the component is drawn.
 */
const rowsInset = { paddingHorizontal: 16, paddingBottom: 24 }
