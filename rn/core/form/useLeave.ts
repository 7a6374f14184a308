import { useEffect } from 'react'
import { setEnableFlingBack } from '@/core/device/swipe'
import { showDialog } from '@/core/message/showDialog'
import { goBack } from '@/core/navigation/goBack'
import { useBackButton } from '@/core/navigation/useBackButton'
import { usePageContext } from '@/core/page/PageContext'

/** Leaves the page, and asks first where that would lose something. The back button does the same. */
export function useLeave(isChanged: boolean) {
  const { react_id } = usePageContext()
  const close = () => goBack(react_id)
  const leave = () => {
    if (!isChanged) return close()
    showDialog('', '内容尚未保存，确认放弃吗', [{ text: '取消' }, { text: '放弃', onPress: close }], true)
  }
  useBackButton(leave)

  useEffect(() => {
    if (!isChanged) return
    // A swipe would ask nobody.
    setEnableFlingBack(react_id, false)
    return () => setEnableFlingBack(react_id, true)
  }, [react_id, isChanged])
  return leave
}
