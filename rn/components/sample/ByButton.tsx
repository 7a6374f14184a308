import { type ReactNode, type RefObject, useRef, useState } from 'react'
import { Button } from '@/components/button/Button'

interface Props {
  /** Draws what the button opens, by `visible` or by a reference. */
  children: (visible: boolean, hide: () => void, ref: RefObject<never>) => ReactNode
}

/** What lies over the screen, opened by a button. */
export function ByButton({ children }: Props) {
  const [visible, setVisible] = useState(false)
  const overlay = useRef<{ show?: () => void }>(null)
  const open = () => {
    setVisible(true)
    overlay.current?.show?.()
  }
  return (
    <>
      <Button type="button_s_exact_gray_round" onClick={open}>
        打开
      </Button>
      {children(visible, () => setVisible(false), overlay as RefObject<never>)}
    </>
  )
}
