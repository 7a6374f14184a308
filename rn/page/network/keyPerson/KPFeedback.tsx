/*
 * Collects a reason, some words of the member's own or both in a sheet, and sends them with the
 * member and the company. The input is kept here and not in the sheet's parent, and it is cleared
 * only once it was sent.
 */
import { useState } from 'react'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { TextRow } from '@/components/input/TextRow'
import { FormSheet } from '@/components/overlay/FormSheet'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { submitCompanyKPFeedback } from '@/page/network/keyPerson/companyKpApi'

interface Props {
  visible: boolean
  /** The member, and the company. */
  uid?: number | string
  cid?: number | string
  onClose: () => void
}

/**
 * The label itself is what gets sent as the option, so a change of wording here also changes what
 * the server receives.
 */
const reasons = ['不是关键决策人', '职位信息有误', '没有我想找的人', '其他建议']
const around = { paddingTop: 16, paddingHorizontal: 16 }

/** What the member thinks of the key persons of a company. */
export function KPFeedback({ visible, uid, cid, onClose }: Props) {
  const [option, setOption] = useState<string>()
  const [content, setContent] = useState('')
  const { isSending, send } = useSending(async () => {
    // One of the two is enough, and spaces alone count as nothing. The sheet stays open.
    if (!option && !content.trim()) {
      toast('请选择或填写你的反馈')
      return
    }
    // If this fails, the lines below do not run: the input is kept and the sheet is not closed.
    await submitCompanyKPFeedback({ uid, cid, option, content: content.trim() })
    toast('感谢你的反馈')
    setOption(undefined)
    setContent('')
    onClose()
  })
  return (
    <FormSheet visible={visible} title="意见反馈" isSending={isSending} onSend={send} onClose={onClose}>
      <ChoiceChips
        isSingle
        accessibilityLabel="反馈原因"
        options={reasons}
        chosen={[option]}
        onToggle={setOption}
        style={around}
      />
      <TextRow
        title="补充说明"
        placeholder="选填，说得越具体越好"
        maxLength={200}
        value={content}
        onChangeText={setContent}
      />
    </FormSheet>
  )
}
