import { usePageContext } from '@/core/page/PageContext'
import { openMemberGifts } from '@/page/growth/openMemberGifts'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'

/** Gives a gift to the member whose profile is shown. Hosts that have no gifts open nothing. */
export function useSendGift(onSent?: () => void) {
  const { react_id } = usePageContext()
  const { mycard, uinfo } = useFetchBasic().data ?? {}
  return { handleSendGift: () => openMemberGifts({ react_id, from: mycard?.id, to: uinfo?.id, onSent }) }
}
