/*
 * Fills an empty tab with a title, a hint and one button. The tab decides all of them: its title
 * comes from a table with a default behind it, while the hint and the destination both depend on
 * whether it is TAB_CANDIDATE.
 */
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import {
  type ChatTab,
  DEFAULT_EMPTY_TEXT,
  TAB_CANDIDATE,
  TAB_EMPTY_TEXT,
  TAB_VALUE,
} from '@/page/job/contact/communicationConstants'

/** Says that a tab has no talks, and leads to where some may begin. */
export function NoTalks({ tab }: { tab: ChatTab }) {
  const page = usePageContext()
  // Used for both the subtitle and the tap, so the words and the page they lead to stay in step.
  const isCandidate = tab === TAB_CANDIDATE
  const go = useTapOnce(() => {
    ping('communication_list.empty.click', { tab: TAB_VALUE[tab] })
    if (isCandidate) openNodePage('jobs/recommendation/c_index')
    else openSchemaThrottle(page, screenRoute('SeekerJobIndex'))
  })
  return (
    <EmptyPageView
      title={TAB_EMPTY_TEXT[tab] ?? DEFAULT_EMPTY_TEXT}
      subtitle={isCandidate ? '去机会来了主动投递，提升求职效率' : '去看看更多职位推荐，提升求职效率'}
      btnText="去看看"
      btnClick={go}
      style={room}
    />
  )
}

const room = { paddingTop: 60, paddingBottom: 40 }
