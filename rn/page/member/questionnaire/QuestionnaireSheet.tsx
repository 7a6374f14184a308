import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { TextRow } from '@/components/input/TextRow'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { Faces } from '@/page/member/questionnaire/Faces'
import type { useShow } from '@/page/member/useShow'

interface Props {
  visible: boolean
  form: ReturnType<typeof useShow>
  /** What can be said to the chosen face. */
  reasons: readonly string[]
  isSending: boolean
  onSend: () => void
  onClose: () => void
  onDismiss: () => void
}

const { Scroll, Blocks, Foot } = makeParts(() => ({
  Scroll: scrollView({ flexGrow: 0 }),
  Blocks: view({ gap: 20, paddingTop: 16, paddingHorizontal: 16 }),
  Foot: view({ paddingTop: 8, paddingHorizontal: 16 }),
}))

const longest = 200

/** Why somebody is content or not, once a face is chosen. */
export function QuestionnaireSheet({ visible, form, reasons, isSending, onSend, onClose, onDismiss }: Props) {
  const { select_index, changeSelectIndex, select_text, changeSelectText, desc, changeDesc } = form
  // As it was typed: the answer goes without the blanks around it.
  const [typed, setTyped] = useState(desc)
  const type = (text: string) => {
    setTyped(text)
    changeDesc(text)
  }
  const toggle = (text: string) =>
    changeSelectText(select_text.includes(text) ? select_text.filter(one => one !== text) : [...select_text, text])
  return (
    <PopupModal
      visible={visible}
      title="对搜索结果满意吗？"
      onClose={onClose}
      onDismiss={onDismiss}
      footer={
        <Foot>
          <Button type="button_xl_block_blue_round" sending={isSending} onClick={onSend}>
            提交
          </Button>
        </Foot>
      }
    >
      <Scroll keyboardShouldPersistTaps="handled">
        <Blocks>
          <Faces chosen={select_index} onChoose={changeSelectIndex} />
          <ChoiceChips
            options={reasons.map(text => ({ value: text, label: text }))}
            chosen={select_text}
            onToggle={toggle}
          />
        </Blocks>
        <TextRow
          title="还想说些什么"
          placeholder="选填，你的建议会让搜索更好用"
          value={typed}
          onChangeText={type}
          maxLength={longest}
        />
      </Scroll>
    </PopupModal>
  )
}
