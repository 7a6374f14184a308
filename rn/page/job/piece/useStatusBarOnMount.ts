import { useEffect } from 'react'
import { setStausBar } from '@/core/device/setStausBar'
import { usePageContext } from '@/core/page/PageContext'

/** The page is light up to its upper edge. */
export function useStatusBarOnMount() {
  const { react_id } = usePageContext()
  useEffect(() => setStausBar(react_id, true, true), [react_id])
}
