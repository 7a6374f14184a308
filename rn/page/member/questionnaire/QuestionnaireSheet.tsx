/*
 * Shows a form sheet with the faces, the reasons to pick from and a free text. The chosen face,
 * the picked reasons and the description live in `form`, which the caller owns, so the caller has
 * them at hand when `onSend` is called. Only the text as typed is kept here.
 */
import { xor } from 'es-toolkit'
import { useState } from 'react'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { TextRow } from '@/components/input/TextRow'
import { FormSheet } from '@/components/overlay/FormSheet'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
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

const { Blocks } = makeParts(() => ({ Blocks: view({ gap: 20, paddingTop: 16, paddingHorizontal: 16 }) }))

const longest = 200

/** Why somebody is content or not, once a face is chosen. */
export function QuestionnaireSheet({ visible, form, reasons, isSending, onSend, onClose, onDismiss }: Props) {
  const { select_index, changeSelectIndex, select_text, changeSelectText, desc, changeDesc } = form
  // As it was typed: the answer goes without the blanks around it.
  const [typed, setTyped] = useState(desc)
  // Both copies have to be set: the input shows `typed`, while the form holds what the caller can
  // send. `typed` takes `desc` only on the first render, so a later change of the form from
  // elsewhere does not reach the input.
  const type = (text: string) => {
    setTyped(text)
    changeDesc(text)
  }
  // `xor` adds a reason that is absent and removes one that is present: with a and b picked, b
  // leaves a, and c gives a, b and c.
  const toggle = (text: string) => changeSelectText(xor(select_text, [text]))
  return (
    <FormSheet
      visible={visible}
      title="对搜索结果满意吗？"
      isSending={isSending}
      onSend={onSend}
      onClose={onClose}
      onDismiss={onDismiss}
    >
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
    </FormSheet>
  )
}
