/*
 * Draws a button that opens the feedback centre, with a note below it. A press goes through
 * `useTapOnce`, is recorded with the whole feedback record, and then opens the page.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { useTapOnce } from '@/core/util/useTapOnce'
import { type Feedback, feedbackPing } from '@/page/member/satisfaction/feedback'
import { feedbackParts } from '@/page/member/satisfaction/feedbackParts'

const { Choice, Word } = feedbackParts
const { Note } = makeParts(tokens => ({
  Note: text({ marginTop: 8, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** The way to the feedback centre, for who has more to say. */
export function AfterFeedback(feedback: Feedback) {
  // Renamed because the shorthand below makes the variable's name the parameter's name: the page
  // receives the value as `pushMark`, not as `fr`.
  const { fr: pushMark, satisfaction_key } = feedback
  const openCentre = useTapOnce(() => {
    feedbackPing(feedback, 'clicked_more_btn')
    openNodePage(
      'bizmember/feed_back/vip_center_feedback',
      { pushMark, satisfaction_key },
      { title: '会员反馈中心', flag: false },
    )
  })
  return (
    <>
      <Choice hitSlop={6} onPress={openCentre}>
        <Word>反馈更多</Word>
      </Choice>
      <Note>更多的反馈有助于我们更好的服务</Note>
    </>
  )
}
