/*
 * Shows one task with what it earns and, depending on its status, a button to receive the award or
 * a word on how far it is. Receiving runs through useSending, which also gives the button its
 * sending state. The row keeps no status of its own and relies on onReceived to bring a fresh
 * task.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { type QuotaTask, receiveBenefit } from '@/page/network/limit/quotaRequests'

interface Props {
  task: QuotaTask
  onReceived: () => unknown
}

const { Row, Lines, Title, Info } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 }),
  Lines: view({ flex: 1, gap: 2 }),
  Title: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Info: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/**
 * A status other than these two, or none at all, is shown as not completed.
 */
const isDone = 1
const isReceived = 2

/** Something that earns further requests, and its award once it is done. */
export function QuotaTaskRow({ task, onReceived }: Props) {
  const { act_type = '', title, desc, award = 0, status } = task
  // The order matters: if the request fails, neither the toast nor the refresh follows.
  const { isSending, send } = useSending(async () => {
    await receiveBenefit(act_type)
    toast(`已领取${award}个额度`)
    await onReceived()
  })
  return (
    <Row>
      <Lines>
        <Title>{title}</Title>
        <Info>{[desc, `可得${award}个`].filter(Boolean).join('，')}</Info>
      </Lines>
      {status === isDone ? (
        <Button type="button_s_exact_blue_round" sending={isSending} onClick={send}>
          领取
        </Button>
      ) : (
        <Info>{status === isReceived ? '已领取' : '未完成'}</Info>
      )}
    </Row>
  )
}
