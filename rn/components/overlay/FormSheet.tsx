/*
 * Sets a scrolling form into a `PopupModal` with a submit button as its footer, while the caller
 * keeps the form's values, the sending state and the visibility.
 */
import type { ReactNode } from 'react'
import { Button } from '@/components/button/Button'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'

interface Props {
  visible: boolean
  title: string
  /**
   * The scroll view lets controls in here handle a tap while the keyboard is up; by default that
   * first tap would only put the keyboard away.
   */
  children: ReactNode
  isSending: boolean
  /**
   * Closes nothing by itself: the caller clears `visible` when the sending has succeeded.
   */
  onSend: () => void
  onClose: () => void
  onDismiss?: () => void
}

const { Scroll, Foot } = makeParts(() => ({
  Scroll: scrollView({ flexGrow: 0 }),
  Foot: view({ paddingTop: 8, paddingHorizontal: 16 }),
}))

/** A short form over the page, with the button that sends it. */
export const FormSheet = ({ isSending, onSend, children, ...sheet }: Props) => (
  <PopupModal
    {...sheet}
    footer={
      <Foot>
        <Button type="button_xl_block_blue_round" sending={isSending} onClick={onSend}>
          提交
        </Button>
      </Foot>
    }
  >
    <Scroll keyboardShouldPersistTaps="handled">{children}</Scroll>
  </PopupModal>
)
