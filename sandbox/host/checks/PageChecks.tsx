/*
 * Tries what a page gets from the core: its state, its fields, its own store, broadcasts and
 * navigation. The lines show the values as they are now, and the buttons change them or open
 * further pages. The counter runs through the Redux store, while the number of broadcasts heard is
 * local state.
 */
import { use, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { plainReq } from '@/core/config/routeFields'
import { broadcast } from '@/core/events/broadcast'
import { useBroadcastAction } from '@/core/events/useBroadcastAction'
import { goBack } from '@/core/navigation/goBack'
import { openRNPage, openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { PageStateContext } from '@/core/page/PageStateContext'
import { CheckCard } from './CheckCard'

/** A reducer of the page's own store. */
export const count = (taps = 0, { type }: { type: string }) => (type === 'tap' ? taps + 1 : taps)

/**
 * Sending and listening must use the same name, or the page would not hear its own broadcast.
 */
const action = 'core_checks'

export function PageChecks() {
  const page = usePageContext()
  const { appState, appearKey } = use(PageStateContext)
  const taps = useSelector((state: { count: number }) => state.count)
  const dispatch = useDispatch()
  const [heard, setHeard] = useState(0)
  // Counts from the previous value, so broadcasts that arrive close together are each counted.
  useBroadcastAction(action, () => setHeard(before => before + 1))

  return (
    <CheckCard
      title="页面"
      lines={[
        `页面 ${page.react_id} · ${appState} · 第 ${appearKey + 1} 次露面`,
        `收到的字段：${plainReq(page.req).greeting ?? '无'}`,
        `计数 ${taps} · 听到广播 ${heard} 条`,
      ]}
      buttons={{
        // Opens this screen once more by its route; the new page shows the greeting among its
        // lines. The next button hands over the same field as a record.
        按路由打开: () => openSchemaThrottle(page, screenRoute('CoreChecks', { greeting: '你好' })),
        按记录打开: () => openRNPage(page, 'CoreChecks', { greeting: '你好' }),
        计数加一: () => dispatch({ type: 'tap' }),
        发广播: () => broadcast({}, { action }),
        打开长列表: () => openSchemaThrottle(page, screenRoute('CoreChecks', { show: 'rows' })),
        // Names the page by its `react_id`, since several copies of this screen can be open.
        返回上一页: () => goBack(page.react_id),
      }}
    />
  )
}
