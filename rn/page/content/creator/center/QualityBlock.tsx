/*
 * Lets a creator apply to be named among the best and shows how the application stands. The state
 * is read for the business type by `askState`; the button's words and whether it can be pressed
 * follow from that state and from an application sent here. Sending goes through `useSending`, and
 * the record isn't asked again afterwards.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { answered } from '@/core/request/answered'
import { applyExcellentUser, canApplyExcellentUser } from '@/page/content/creator/api/creatorCenterApi'
import { CenterBlock } from '@/page/content/creator/center/CenterBlock'
import { applicationState } from '@/page/content/creator/center/centerRecords'
import { readAnswer } from '@/page/content/creator/readAnswer'

const { Words } = makeParts(tokens => ({
  Words: text({ marginBottom: 12, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

const askState = async (type: number) => (await canApplyExcellentUser(type).then(readAnswer(applicationState))).data

/**
 * A status without an entry here gives no label, and then `can_apply` alone decides about the
 * button.
 */
const labels: Record<string, string | undefined> = { sent: '审核中', accepted: '你已经是优质创作者' }

/** Whoever writes well can ask to be named one of the best. */
export function QualityBlock({ businessType }: { businessType: number }) {
  const state = useRecord({ fetcher: askState, filter: businessType })
  const [hasApplied, setApplied] = useState(false)
  // `setApplied` and the toast come after the answer, so a request that rejects leaves the button
  // as it was.
  const { isSending, send } = useSending(async () => {
    answered(await applyExcellentUser(businessType))
    setApplied(true)
    toast('已提交申请')
  })
  return (
    <CenterBlock title="优质创作者" record={state}>
      {({ can_apply, status = '' }) => {
        // An application just sent outranks the loaded status, which is older. It gives 审核中 and a
        // disabled button even while `can_apply` is still true. Without a label, a true
        // `can_apply` offers the application, and a false one names the level needed.
        const label = labels[hasApplied ? 'sent' : status]
        return (
          <>
            <Words>优质创作者的内容会得到更多推荐，名字旁有专属标识。</Words>
            <Button
              type="button_m_block_blue_round"
              disabled={Boolean(label) || !can_apply}
              sending={isSending}
              onClick={send}
            >
              {label ?? (can_apply ? '申请成为优质创作者' : '达到 LV2 后可以申请')}
            </Button>
          </>
        )
      }}
    </CenterBlock>
  )
}
