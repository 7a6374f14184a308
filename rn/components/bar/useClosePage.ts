import { hostDid } from '@/core/host/hostDid'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'

/** Closes the page that a bar stands in. Hosts without the newest way still know an older one. */
export function useClosePage() {
  const { react_id } = usePageContext()
  // The oldest way closes whatever page is in front: a second tap would take the next one along.
  return useTapOnce(() => {
    if (!hostDid(KeltoNative.closePage, react_id, true)) KeltoNative.close2({ react_id })
  })
}
