/*
 * Puts a question with a row of faces above or among results and opens a sheet once a face is
 * chosen. useAction brings the server's data and the posting, useShow the form that belongs to the
 * query. The chosen index becomes a score, which selects the reasons on the sheet and is sent with
 * the answer. After a successful send the sheet closes first, and its dismissal then withdraws the
 * card.
 */
import { type ReactElement, useRef, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { Faces } from '@/page/member/questionnaire/Faces'
import { QuestionnaireSheet } from '@/page/member/questionnaire/QuestionnaireSheet'
import { score_map } from '@/page/member/questionnaire/score_map'
import { useAction } from '@/page/member/questionnaire/useAction'
import { useShow } from '@/page/member/useShow'

interface Props {
  query: string
  from_page?: string
  /** Stands in its place while it does not ask. */
  instead?: ReactElement
}

const { Card, Title } = makeParts(tokens => ({
  Card: view({ gap: 12, paddingVertical: 16, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
}))

/** Asks how content the member is with what was found, where the server says that it is due. */
export function SearchQuestionnaire({ query, from_page, instead }: Props) {
  const { data, mutate, postAction } = useAction({ query, from_page })
  const form = useShow(query)
  const [isOpen, setOpen] = useState(false)
  const wasSent = useRef(false)
  const { select_index, select_text, desc } = form
  // Compared with undefined because index 0 is a valid choice that a plain truth test would drop.
  const score = select_index === undefined ? undefined : score_map[select_index]?.score

  // If posting fails, nothing after it runs, and the sheet stays open. wasSent has to be set
  // before the sheet closes, since finish reads it when the sheet is gone.
  const { isSending, send } = useSending(async () => {
    await postAction({ query, score, select_text, desc })
    wasSent.current = true
    setOpen(false)
    toast('感谢你的反馈')
  })
  const choose = (index: number) => {
    form.changeSelectIndex(index)
    setOpen(true)
  }
  /** The sheet has gone. Other lists of the same search do not ask again either. */
  const finish = () => {
    // Closed without sending: the card stays, and tapping a face opens the sheet again.
    if (!wasSent.current) return
    form.changeShow(false)
    // An empty record has no if_pop, so the check below fails for it. Doing this earlier, in send,
    // would remove the sheet together with the card while it is still closing.
    mutate({}, false)
  }
  // While the data is loading, if_pop is undefined, so the substitute is shown then as well.
  if (data?.if_pop !== 1 || !form.show) return instead ?? null
  return (
    <Card>
      <Title>对搜索结果满意吗？</Title>
      <Faces chosen={select_index} onChoose={choose} />
      <QuestionnaireSheet
        visible={isOpen}
        form={form}
        reasons={data.reasons?.find(reason => reason.score === score)?.texts ?? []}
        isSending={isSending}
        onSend={send}
        onClose={() => setOpen(false)}
        onDismiss={finish}
      />
    </Card>
  )
}
