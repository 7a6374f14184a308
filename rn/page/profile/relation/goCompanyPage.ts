import { AppConfig } from '@/core/config/AppConfig'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openWebPage } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { appendParams } from '@/core/util/urls'

/** Companies have accounts too. Their ids lie in a range of their own. */
const isCompany = (uid?: string) => {
  const number = uid && uid.length < 20 ? Number(uid) : Number.NaN
  return number >= 2_000_000 && number <= 3_000_000
}

/** The profile of a company is a web page, which takes this one's place. */
export function goCompanyPage({ req, react_id }: Pick<PageContextValue, 'req' | 'react_id'>) {
  const uid = getReqFieldCompatibility(req, 'uid')
  if (!uid || !isCompany(String(uid))) return
  openWebPage(appendParams(`${AppConfig.node}contact/detail/${uid}`, req.query), '', false)
  setTimeout(() => KeltoNative.close2({ react_id }), 500)
}
