import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { TextRow } from '@/components/input/TextRow'
import { PopupModal } from '@/components/overlay/PopupModal'
import { askToLeave } from '@/core/form/useLeave'
import { useSending } from '@/core/form/useSending'

interface Props {
  /** False lets it sink away. */
  visible?: boolean
  /** What the member may begin with. */
  template?: string
  /** Above the field. */
  hint: string
  /** Sends the words; the caller closes the sheet once they are sent, and says why they are not. */
  onSend: (greeting: string) => unknown
  onClose: () => void
  onDismiss?: () => void
}

const besideEdge = { marginHorizontal: 16 }

/** The first words to somebody. What was typed is not lost by a tap beside the sheet. */
export function GreetingSheet({ visible = true, template = '', hint, onSend, onClose, onDismiss }: Props) {
  const [greeting, write] = useState(template)
  const [offered, setOffered] = useState(template)
  // One that comes late is taken unless the member has begun.
  if (template !== offered) {
    setOffered(template)
    if (greeting === offered) write(template)
  }
  const leave = () => (greeting === template ? onClose() : askToLeave(onClose))
  const { isSending, send } = useSending(() => onSend(greeting.trim()))
  return (
    <PopupModal
      visible={visible}
      title="打个招呼"
      showTitleLine={false}
      onClose={leave}
      onDismiss={onDismiss}
      footer={null}
    >
      <TextRow title={hint} value={greeting} onChangeText={write} />
      <Button
        type="button_xl_block_blue_round"
        style={besideEdge}
        disabled={!greeting.trim()}
        sending={isSending}
        onClick={send}
      >
        发送
      </Button>
    </PopupModal>
  )
}
