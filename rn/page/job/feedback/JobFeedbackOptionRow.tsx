/*
 * Draws one reason with the job's own value beside it and hands a tap on to `updateSelectedItem`.
 * An option with choices takes taps on its chips; one without takes them on the whole row.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { TapBox } from '@/components/touch/TapBox'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { JobFeedbackOption } from '@/page/job/feedback/JobFeedbackOption'

interface Props {
  item: JobFeedbackOption
  /** The job. */
  data: object
  updateSelectedItem: (choice: string, option: JobFeedbackOption) => void
}

const { Row, Head, Title, Fact, Choices, Choice, ChoiceText } = makeParts(tokens => ({
  Row: part(TapBox, { gap: 10, paddingVertical: 14 }),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Title: text({ fontSize: 15, lineHeight: 20, color: tokens['common-primary'] }),
  Fact: text({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-tertiary'] }),
  Choices: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Choice: touchable({
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  ChoiceText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
}))

/** A reason, beside what the job says of it, and what exactly is wrong. */
export function JobFeedbackOptionRow({ item, data, updateSelectedItem }: Props) {
  const { field = '', choices = [] } = item
  // `field` is a key of the job: 'salary_str' with a job of { salary_str: '20k' } gives '20k'.
  // Values that are neither text nor a number are left out below.
  const fact = (data as Record<string, unknown>)[field]
  // One guard for the row and its chips, so a quick second tap is held back whichever chip it
  // hits.
  const choose = useTapOnce((choice: string) => updateSelectedItem(choice, item))
  // Without choices the row is the choice. It hands on '' where a `mismatch` exists, because the
  // sheet puts that in front; else the option's text, so that the reason is not empty.
  const isChoice = choices.length === 0

  return (
    <Row onPress={isChoice ? () => choose(item.mismatch ? '' : (item.text ?? '')) : undefined}>
      <Head>
        <Title>{item.text}</Title>
        {typeof fact === 'string' || typeof fact === 'number' ? <Fact numberOfLines={1}>{fact}</Fact> : null}
      </Head>
      {isChoice ? null : (
        <Choices>
          {choices.map(choice => (
            <Choice key={choice} onPress={() => choose(choice)}>
              <ChoiceText>{choice}</ChoiceText>
            </Choice>
          ))}
        </Choices>
      )}
    </Row>
  )
}
