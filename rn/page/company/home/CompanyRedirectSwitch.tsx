/*
 * Asks the server once, when it mounts, which of two company pages to show, and then renders that
 * page in its own place. Nothing is drawn while the answer is open. A failed request or a reply
 * that cannot be read leads to the earlier page, as does a missing flag.
 */
import { useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { showProgressWhenSlow } from '@/core/message/progress'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { readAs, record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { loadLater } from '@/core/util/loadLater'

const route = record({ webcid: text, tab: text, default_tab: text })
const reply = record({ shouldRedirectToNew: flag })

const NewCompany = loadLater(() => import('@/page/company/home/CompanyIndex'))
const EarlierCompany = loadLater(() => import('@/page/company/space/CompanyMiddlePage'))

/** Links to a company lead here: the server knows which of its two pages the member gets. */
export default function CompanyRedirectSwitch() {
  const { auth_info } = usePageContext()
  const { webcid, tab, default_tab } = useRoute(route)
  // Three states: undefined is still undecided, and must not be confused with false, which picks
  // the earlier page.
  const [showNewCompany, setShown] = useState<boolean>()

  // biome-ignore lint/correctness/useExhaustiveDependencies: decided once, when the page opens
  useEffect(() => {
    const { u } = auth_info
    // A filled default_tab wins: tab=4 with default_tab=1 sends 1. An empty one gives way to tab.
    const query = { tab: default_tab || tab, webcid, u, uid: u }
    showProgressWhenSlow(kt_get('sdk/company/should_redirect_to_new', query, AppConfig.node))
      .then(readAs(reply))
      .then(
        ({ shouldRedirectToNew }) => setShown(Boolean(shouldRedirectToNew)),
        () => setShown(false),
      )
  }, [])

  if (showNewCompany === undefined) return null
  return showNewCompany ? <NewCompany /> : <EarlierCompany />
}
