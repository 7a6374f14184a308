import { useState } from 'react'
import { hostDid } from '@/core/host/hostDid'
import { KeltoNative } from '@/core/host/KeltoNative'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'

/** For a page that is only a sheet over its caller: it goes once the sheet has gone down. */
export function useSheetPage() {
  const { react_id } = usePageContext()
  const [visible, setVisible] = useState(true)
  return {
    visible,
    onClose: () => setVisible(false),
    // The page below stands still.
    onDismiss: () => hostDid(KeltoNative.closePage, react_id, false) || goBack(react_id),
  }
}
