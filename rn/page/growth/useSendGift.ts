import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { tellGiftSent } from '@/page/growth/tellGiftSent'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'

/** Gives a gift to the member whose profile is shown. Hosts that have no gifts open nothing. */
export function useSendGift(onSent?: () => void) {
  const { react_id = '' } = usePageContext()
  const { mycard, uinfo } = useFetchBasic().data ?? {}
  const handleSendGift = () =>
    KeltoNative.sendGift?.(
      react_id,
      String(mycard?.id ?? ''),
      String(uinfo?.id ?? ''),
      '',
      'home',
      0,
      'profile',
      '',
      sent => {
        tellGiftSent(sent)
        if (sent.send_success === 1) onSent?.()
      },
    )
  return { handleSendGift }
}
