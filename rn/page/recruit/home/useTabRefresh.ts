import { useEffect } from 'react'
import { hostRefresh } from '@/core/events/hostRefresh'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/** The number of the host's tab. */
const hostType = 402

/** The member taps the icon of the tab 招人 while it is in front. */
export function useTabRefresh(refresh: () => Promise<unknown>) {
  const { react_id } = usePageContext()
  const run = useEffectEvent(refresh)
  useEffect(
    () =>
      hostRefresh.asked.hear(async asked => {
        if (asked.hosttype !== hostType || !isSameId(asked.react_id, react_id)) return
        await run()
        hostRefresh.complete('', hostType)
      }),
    [react_id],
  )
}
