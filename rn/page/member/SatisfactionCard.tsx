/*
 * Shows a small card that asks for a judgement and changes its content once one was given. The
 * outer component fills in defaults and mounts Card only when there is a key. Card holds two
 * states, whether it is visible and whether it was answered, and lends the setter of the second to
 * BeforeFeedback. It disappears through its close button or through a broadcast that carries its
 * own key.
 */
import { useEffect, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { broadcastOf } from '@/core/events/broadcastOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { AfterFeedback } from '@/page/member/satisfaction/AfterFeedback'
import { BeforeFeedback } from '@/page/member/satisfaction/BeforeFeedback'
import { type Feedback, feedbackPing, submitFeedback } from '@/page/member/satisfaction/feedback'

/** The member has written to the feedback centre. */
const feedbackWritten = broadcastOf({
  action: 'member_input_feedback_success',
  data: record({ satisfaction_key: text }, 'satisfaction_key'),
})

const { Box, Close } = makeParts(tokens => ({
  Box: view({
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 88,
    marginTop: 13,
    marginHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Close: touchable({ position: 'absolute', top: 9, right: 9 }),
}))

interface Props extends Partial<Feedback> {
  /** Of the occasion. Without it the card never shows. */
  satisfaction_key?: string
}

/** Asks how content the member is with the companies that were found. */
export const SatisfactionCard = ({
  satisfaction_key,
  fr = 'member_search_feedback',
  event_name = 'member_sale_search_company',
  ping_params = {},
}: Props) =>
  satisfaction_key ? <Card key={satisfaction_key} {...{ satisfaction_key, fr, event_name, ping_params }} /> : null

/**
 * Mounted under its satisfaction_key, so another key gets a new card, visible and unanswered.
 * Without that, a card closed for one occasion would stay hidden for the next.
 */
function Card(feedback: Feedback) {
  const { tokens } = useTheme()
  const [visible, setVisible] = useState(true)
  const [hadFeedback, changeHadFeedback] = useState(false)
  const tell = useEffectEvent((action: string) => feedbackPing(feedback, action))
  // The empty list ties this to mounting: answering or closing renders again but does not record
  // another 'show'.
  useEffect(() => tell('show'), [])
  // A message about another occasion is ignored, so the key in the data decides and not the mere
  // arrival.
  useBroadcast(feedbackWritten, ({ satisfaction_key }) => {
    if (satisfaction_key === feedback.satisfaction_key) setVisible(false)
  })
  // Has to stay below the hooks, which React needs in the same order at every render.
  if (!visible) return null

  const close = () => {
    // The card goes at once and does not wait for the server. The close is sent as -1 and recorded
    // only after that request succeeded; a failure is swallowed and does not bring the card back.
    setVisible(false)
    submitFeedback(-1, feedback.satisfaction_key).then(
      () => tell('clicked_close'),
      () => {},
    )
  }
  return (
    <Box>
      {hadFeedback ? (
        <AfterFeedback {...feedback} />
      ) : (
        <BeforeFeedback {...feedback} changeHadFeedback={changeHadFeedback} />
      )}
      <Close accessibilityLabel="关闭" hitSlop={12} onPress={close}>
        <IconPicture kind="close" size={12} color={tokens['common-tertiary']} />
      </Close>
    </Box>
  )
}
