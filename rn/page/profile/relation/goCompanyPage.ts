import { AppConfig } from '@/core/config/AppConfig'
import { linkFields, readRoute } from '@/core/config/routeFields'
import { goBack } from '@/core/navigation/goBack'
import { openWebPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'

const route = record({ uid: text })

/** Companies have accounts too. Their ids lie in a range of their own. */
const isCompany = (uid?: string) => {
  const number = uid && uid.length < 20 ? Number(uid) : Number.NaN
  return number >= 2_000_000 && number <= 3_000_000
}

/** The profile of a company is a web page, which takes this one's place. */
export function goCompanyPage({ req, react_id }: Pick<PageContextValue, 'req' | 'react_id'>) {
  const { uid } = readRoute(req, route)
  if (!uid || !isCompany(uid)) return
  openWebPage(appendParams(`${AppConfig.node}contact/detail/${uid}`, linkFields(req)), '', false)
  goBack(react_id, 500)
}
