/*
 * Holds the subscription state of the weekly report page and the actions that change it. A loaded
 * report goes through `deriveToSubScribeState`, which decides whether to make the offer;
 * afterwards each subscribe or cancel goes through the one `change` request.
 */
import { useState } from 'react'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { kel_get } from '@/core/request/kel_get'
import type { WeeklyReport } from '@/page/content/feed/pages/weekly/WeeklyReportStore'
import { serverPaths } from '@/page/network/data/serverPaths'

/** Whether the member gets the report each week, and where it is offered. */
export function useWeeklySubscription() {
  const [isSubscribe, setSubscribe] = useState(false)
  const [isSubScribeTooltipDisplay, setTooltip] = useState(false)
  const [subscribeShowUnderIndex, setUnderIndex] = useState<number>()

  const { send: change } = useSending(async (status: 0 | 1, from: string) => {
    // Awaited first, so a failed request leaves the button, bubble and card as they were.
    await kel_get(serverPaths.weeklySubscription, { status, from })
    setSubscribe(status === 1)
    setTooltip(false)
    setUnderIndex(undefined)
    toast(status ? '订阅成功，每周一送到' : '已取消订阅')
  })

  return {
    isSubscribe,
    isSubScribeTooltipDisplay,
    subscribeShowUnderIndex,
    deriveToSubScribeState({ header_field, feeds = [] }: WeeklyReport) {
      const isOffered = !header_field?.is_subscribed && feeds.length > 0
      setSubscribe(!isOffered)
      setTooltip(isOffered)
      // The offer goes under the second post, or the first if there is just one: 5 posts give
      // index 1, 1 post gives 0. Undefined means no card.
      setUnderIndex(isOffered ? Math.min(1, feeds.length - 1) : undefined)
    },
    subscribeWeeklyOnTop: () => change(1, 'top'),
    subscribeWeeklyOnCard: () => change(1, 'card'),
    unSubscribeWeekly: () => change(0, 'top'),
    // Closes the bubble alone; the card in the list stays.
    hiddenSubScribeTooltip: () => setTooltip(false),
    /** Whoever looks at a card may want more like it. */
    clickWeeklyCard: (index: number) => setUnderIndex(known => (known === undefined ? known : index)),
  }
}

export type WeeklySubscription = ReturnType<typeof useWeeklySubscription>
