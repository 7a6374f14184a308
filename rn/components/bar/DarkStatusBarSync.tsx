import { useEffect } from 'react'
import { KTDevice } from '@/core/bridge/KTDevice'
import { usePageContext } from '@/core/page/PageContext'

/** Draws nothing: the status bar follows a header that turns dark and light. */
export function DarkStatusBarSync({ dark }: { dark: boolean }) {
  const { react_id } = usePageContext()
  useEffect(() => KTDevice.setStausBar(react_id, !dark), [react_id, dark])
  return null
}
