import { useEffect, useRef } from 'react'
import { goBack } from '@/core/navigation/goBack'
import { openSchema, openWebPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { isWebAddress } from '@/core/util/urls'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'

/** Hands over to the page that the server names: on the web, or why there is no profile. This one closes behind it. */
export function useRedirect() {
  const { req, react_id } = usePageContext()
  const { redirect_url } = useFetchBasic().data ?? {}
  const followed = useRef<string>(undefined)

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each address, however often the profile changes
  useEffect(() => {
    if (!redirect_url || redirect_url === followed.current) return
    followed.current = redirect_url
    const note = (action: string) =>
      contact_detail_new_ping({ event_name: 'profile_main_page_redirect_track', action, req, react_id })
    note('has_redirect_url')
    setTimeout(() => {
      note('call_open_web')
      if (isWebAddress(redirect_url)) openWebPage(redirect_url, '', false)
      else openSchema(react_id, redirect_url)
    }, 10)
    setTimeout(() => note('call_close'), 1000)
    goBack(react_id, 1000)
  }, [redirect_url])
}
