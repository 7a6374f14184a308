/*
 * Draws the button that starts or resumes a talk about a job. A tap on a talk that has begun opens
 * the chat by uid; otherwise the request goes out, after an optional detour to the profile.
 * Whether it has begun comes from the caller's has_chated or from the state kept here, so the
 * label can change without the caller rendering anew.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { openHostChat, openJobChat } from '@/page/job/contact/openJobChat'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { ifGoCanTalkContainerV2 } from '@/page/job/preference/ifGoCanTalkContainerV2'

interface Props {
  job_info: Pick<JobCardRecord, 'ejid' | 'uid' | 'company' | 'cid'>
  /** The two have talked already. */
  has_chated?: boolean
  fr: string
  /** The source that the request tells. */
  interfaceFr?: string
  /** Who has not completed the profile is led there first. */
  newResumeGuide?: boolean
  showMemberBadge?: boolean
  /** Is told of each tap. */
  onPress?: () => void
}

const { Frame, Badge } = makeParts(() => ({
  Frame: view({ flexShrink: 0 }),
  Badge: text({
    position: 'absolute',
    top: -8,
    right: 0,
    overflow: 'hidden',
    paddingHorizontal: 4,
    borderRadius: 4,
    fontSize: 10,
    lineHeight: 14,
    color: '#5C3A00',
    backgroundColor: '#FFE0A3',
  }),
}))

/** Begins the talk about a job, or goes on with it. */
export function DirectChatButton({ job_info, has_chated = false, fr, interfaceFr = fr, ...props }: Props) {
  const page = usePageContext()
  // Covers only talks begun with this button; has_chated is still honoured when it turns true
  // later.
  const [isBegunHere, setBegun] = useState(false)
  const hasBegun = has_chated || isBegunHere
  const { ejid, uid } = job_info

  // Wraps the callback in a promise, so that send can wait for it. True means something was opened
  // instead, and the talk is not begun.
  const isLedAway = () =>
    new Promise<boolean>(answer =>
      ifGoCanTalkContainerV2({ context: page, scene: fr, callback: ({ open }) => answer(open) }),
    )
  const { isSending, send } = useSending(async () => {
    // The detour is tried only with newResumeGuide. Returning here leaves the state as it was, so
    // the next tap tries again.
    if (props.newResumeGuide && (await isLedAway())) return
    setBegun(await openJobChat({ ejid, fr: interfaceFr, uid2: uid, job: job_info }))
  })
  const press = useTapOnce(() => {
    // A tap during a running request ends here, before onPress, so the caller is not told of it
    // and no second request starts.
    if (isSending) return
    props.onPress?.()
    if (hasBegun) openHostChat(uid)
    else send()
  })
  return (
    <Frame>
      <Button type="button_s_exact_blue_round" sending={isSending} onClick={press}>
        {hasBegun ? '继续沟通' : '立即沟通'}
      </Button>
      {props.showMemberBadge ? <Badge>会员</Badge> : null}
    </Frame>
  )
}
