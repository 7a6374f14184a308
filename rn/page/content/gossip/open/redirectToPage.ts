import { isIOS } from '@/core/device/isIOS'
import { hostDid } from '@/core/host/hostDid'
import { KeltoNative } from '@/core/host/KeltoNative'
import { goBack } from '@/core/navigation/goBack'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { toQuery } from '@/core/util/query'

/** Opens a screen in the place of the page. Answers the timer that does, where there is one. */
export function redirectToPage(
  { react_id }: Pick<PageContextValue, 'react_id'>,
  screen: string,
  query: object = {},
  data: object | string = '',
) {
  const route = `${screenRoute(screen)}&${toQuery(query)}`
  if (isIOS()) {
    openSchema(react_id, route, data, () => goBack(react_id, 800))
    return
  }
  if (!hostDid(KeltoNative.closePage, react_id, false)) goBack(react_id)
  // It outlives the page, or the member would fall back to the list.
  return setTimeout(() => openSchema(react_id, route, data))
}
