import { hostDid } from '@/core/host/hostDid'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'

/** Closes the page that a bar stands in. Hosts without the newest way still know an older one. */
export function useClosePage() {
  const { react_id } = usePageContext()
  return () => {
    if (!hostDid(KeltoNative.closePage, react_id, true)) KeltoNative.close2({ react_id })
  }
}
