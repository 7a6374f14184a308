/*
 * Shows a bar that offers faster exposure for sending three resumes, and a sheet that asks again
 * when the member closes the bar. Claiming from the bar and closing it both fetch the count anew,
 * so neither relies on an old number. Two states steer the display: left opens the sheet and
 * chooses its words, and isOver ends the whole offer after a claim or a refusal.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { OfferSheet } from '@/components/overlay/OfferSheet'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { flag, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { fetchDataByUrl } from '@/page/job/home/jobTabRequests'
import { ping } from '@/page/job/jobPing'

/** So many resumes are rewarded. */
const goal = 3

const { Tips, Words, Close } = makeParts(tokens => ({
  Tips: view({
    position: 'absolute',
    bottom: 12,
    left: 12,
    right: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.16)',
  }),
  Words: text({ flex: 1, fontSize: 13, lineHeight: 19, color: tokens['common-primary'] }),
  Close: touchable({ padding: 6 }),
}))

/** Who sends three resumes is seen sooner by those who hire. */
export default function ResumeExposure() {
  const { u } = usePageContext().auth_info
  const { tokens } = useTheme()
  const [isOver, setOver] = useState(false)
  // Undefined means that the sheet is closed; a number opens it with that many resumes to go.
  const [left, setLeft] = useState<number>()
  const member = { uid: u, u }

  const countLeft = async () => {
    const answer = await fetchDataByUrl('jobs/get_resume_delivery_cnt', member)
    // One resume sent leaves 2, and an answer without a count is taken as none sent, leaving 3.
    // Five sent give -2, which is why the checks ask for more than zero or at most zero, not for
    // zero itself.
    return goal - (readAs(record({ resumeDeliveryCnt: number }))(answer).resumeDeliveryCnt ?? 0)
  }
  const claim = async () => {
    const answer = await kel_get('job/v3/click_popups_button', { ...member, click: 2 })
    const { res = true } = readAs(record({ res: flag }))(answer)
    // Only an explicit refusal stops here, as a missing res counts as true. The bar then stays.
    if (!res) return
    setOver(true)
    ping('job_index_of_c_end.activity.received_successfully.show')
    toast('简历正在加速曝光中')
  }
  const { isSending, send } = useSending(async () => {
    const missing = await countLeft()
    if (missing > 0) toast(`再投递${missing}个即可领取`)
    else await claim()
  })
  // Closing does not hide the bar at once: the sheet opens when the count has come, and if the
  // request fails left is not set.
  const { send: close } = useSending(async () => setLeft(await countLeft()))
  const { send: confirm } = useSending(async () => {
    try {
      // The claim may throw or be refused. Either way left becomes 0 and the sheet can offer the
      // reward again; after a success isOver has the last word and nothing is drawn.
      await claim()
    } finally {
      // Unless it was taken, the reward is still there.
      setLeft(0)
    }
  })
  const cancel = () => {
    // The bar goes before the server is told, and an error of that request is swallowed, as the
    // member has already turned the offer down.
    setOver(true)
    kel_get('job/v3/click_popups_button', { ...member, click: 1 }).catch(() => {})
  }
  // This has to stand below the hooks: returning earlier would change how many of them run between
  // renders.
  if (isOver) return null

  const hasEarned = left !== undefined && left <= 0
  return (
    <>
      <Tips>
        <Words>投递3个职位，领取简历加速曝光</Words>
        <Button type="button_xs_fixed_blue_round" sending={isSending} onClick={send}>
          领取
        </Button>
        <Close accessibilityLabel="关闭" hitSlop={8} onPress={close}>
          <IconPicture kind="close" size={12} color={tokens['common-tertiary']} />
        </Close>
      </Tips>
      {left === undefined ? null : (
        <OfferSheet
          title={hasEarned ? '加速曝光还没有领取' : `再投递${left}个，简历加速曝光`}
          words="领取后，招聘方会优先看到你的简历"
          okText={hasEarned ? '立即领取' : '继续投递'}
          onOk={hasEarned ? confirm : undefined}
          cancelText="放弃"
          onCancel={cancel}
          onHide={() => setLeft(undefined)}
        />
      )}
    </>
  )
}
