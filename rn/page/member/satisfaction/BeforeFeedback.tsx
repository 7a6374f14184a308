/*
 * Asks whether the member is content with the search results and offers two answers. A press
 * submits the answer through `useSending`, and only a stored one is recorded and reported to the
 * parent through `changeHadFeedback`.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { type Feedback, feedbackPing, submitFeedback } from '@/page/member/satisfaction/feedback'
import { feedbackParts } from '@/page/member/satisfaction/feedbackParts'
import sad from '@/resource/kit/emoji/sad.png'
import smile from '@/resource/kit/emoji/smile.png'

interface Props extends Feedback {
  changeHadFeedback: (hadFeedback: boolean) => void
}

const { Choice, Face, Word } = feedbackParts
const { Title, Choices } = makeParts(tokens => ({
  Title: text({ fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Choices: view({ flexDirection: 'row', gap: 25, marginTop: 8 }),
}))

/**
 * `chosen` is the value submitted, 0 or 1, and `action` the name recorded for the click. `as
 * const` keeps them as literal types, from which `send` takes the type of its argument.
 */
const answers = [
  { chosen: 0, word: '不满意', face: sad, action: 'clicked_bad_btn' },
  { chosen: 1, word: '满意', face: smile, action: 'clicked_good_btn' },
] as const

/** The question. Who was not heard may answer again. */
export function BeforeFeedback({ changeHadFeedback, ...feedback }: Props) {
  const { send } = useSending(async ({ chosen, action }: (typeof answers)[number]) => {
    // Both outcomes become a boolean, so a failed request does not throw out of the function given
    // to `useSending`.
    const isStored = await submitFeedback(chosen, feedback.satisfaction_key).then(
      () => true,
      () => false,
    )
    // Leaving here keeps the question as it is and records no click for an answer that was not
    // stored.
    if (!isStored) return
    feedbackPing(feedback, action)
    changeHadFeedback(true)
  })
  return (
    <>
      <Title>- 对搜索公司结果是否满意 -</Title>
      <Choices>
        {answers.map(answer => (
          <Choice key={answer.word} hitSlop={6} onPress={() => send(answer)}>
            <Face source={answer.face} />
            <Word>{answer.word}</Word>
          </Choice>
        ))}
      </Choices>
    </>
  )
}
