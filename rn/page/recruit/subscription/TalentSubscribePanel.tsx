/*
 * Shows the subscriptions in a drop-down, with a button below to add one. Choosing a row closes
 * the drop-down and passes the choice to the parent, so nothing is opened from here; adding and
 * editing open web pages, which wait for the closing.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { toast } from '@/core/message/toast'
import { useTapOnce } from '@/core/util/useTapOnce'
import { pingWithSeat } from '@/page/recruit/contact/talentRecords'
import { openRecruiterPage } from '@/page/recruit/openRecruiterPage'
import { chooseSubscription } from '@/page/recruit/subscription/chooseSubscription'
import { SubscriptionRow } from '@/page/recruit/subscription/SubscriptionRow'
import type { TalentSubscription } from '@/page/recruit/subscription/TalentSubscription'

export type SubscriptionChoice = (
  subscription: TalentSubscription,
  /** Labels of the filter chips. */
  labels: readonly string[],
  tab: 'talentList' | 'talentTrend',
  clearsBadge: boolean,
) => void

interface Props {
  data: readonly TalentSubscription[]
  onCloseModal: () => void
  setSubscripeSearch?: SubscriptionChoice
}

const { Rows, Foot } = makeParts(() => ({
  Rows: scrollView({ flexShrink: 1, paddingHorizontal: 16 }),
  Foot: view({ padding: 16 }),
}))

/**
 * Compared with the number of rows handed in, not with the maximum from the server that `isFull`
 * uses: 99 rows leave room for one more, 100 do not.
 */
const most = 100
/** The drop-down has closed by then. */
const closeTime = 500

/** The subscriptions in the drop-down of the index, which is told the choice. */
export function TalentSubscribePanel({ data, onCloseModal, setSubscripeSearch }: Props) {
  const handleAddSubscribe = useTapOnce(() => {
    // Checked before closing, so a refusal leaves the drop-down open and sends no ping.
    if (data.length >= most) return toast('订阅数已达上限')
    onCloseModal()
    pingWithSeat('tab3_joblist_add_subscribe', {})
    const open = () => openRecruiterPage('bizjobs/talentSubscribe/add', { fr: 'tab3_jd_list' }, { title: '添加订阅' })
    // The timer is not bound to the component, so the page still opens if closing has unmounted
    // the panel.
    setTimeout(open, closeTime)
  })
  return (
    <>
      <Rows>
        {data.map(subscription => (
          <SubscriptionRow
            key={subscription.id}
            subscription={subscription}
            beforeEdit={onCloseModal}
            onPress={(_, part) => {
              // Asked first because it reports the tap and tells whether the badge goes. This
              // panel does not touch the count itself: `clearsBadge` is passed on so that the
              // parent can.
              const { labels, tab, clearsBadge } = chooseSubscription(subscription, part)
              onCloseModal()
              setSubscripeSearch?.(subscription, labels, tab, clearsBadge)
            }}
          />
        ))}
      </Rows>
      <Foot>
        <Button type="button_m_block_gray_round" icon="plus" onClick={handleAddSubscribe}>
          添加订阅
        </Button>
      </Foot>
    </>
  )
}
