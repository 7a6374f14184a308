import { useState } from 'react'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'

/** The page closes once its sheet has left the screen. */
const leavingTime = 300

/** For a page that is a sheet over another. */
export function useSheetPage() {
  const { react_id } = usePageContext()
  const [visible, setVisible] = useState(true)

  const close = () => {
    setVisible(false)
    goBack(react_id, leavingTime)
  }
  return { visible, close }
}
