/*
 * Shows a company's first questions as a row of cards that scrolls sideways, with optional ways on
 * to more. The list comes from usePagedList; followAnswers listens for changed answer counts and
 * writes them into the questions already loaded. Each card watches its own record, so a new count
 * redraws that card without a new request.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable } from '@/components/parts/Part'
import type { Follow } from '@/core/list/Follow'
import { usePagedList } from '@/core/list/usePagedList'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { fetchCompanyQa } from '@/page/company/data/companyRequests'
import { AnswerCardParts } from '@/page/company/home/intro/AnswerCardParts'
import { IntroSection } from '@/page/company/home/intro/IntroSection'
import { askingActionChanged } from '@/page/content/gossip/askingBroadcasts'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  webcid?: string
  /** Lead to what else is said of the company, if its page has that. */
  onTitleClick?: () => void
  onBottomLabelClick?: () => void
}

const { Wrap, Title, TitleText, Card: AnswerCard, AnswerText } = AnswerCardParts
/**
 * Row's negative margin undoes the side padding of the section's body, so cards scroll to the
 * card's edge; inRow gives the 12 back as padding, which lines the first one up with the title.
 * More likewise takes back the 16 below.
 */
const { Row, More, MoreText } = makeParts(tokens => ({
  Row: scrollView({ marginHorizontal: -12 }),
  More: touchable({ alignItems: 'center', justifyContent: 'center', height: 44, marginBottom: -16 }),
  MoreText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/**
 * Five questions a page, returned with the number of the next page.
 */
async function getQuestions(page: number, { webcid }: Pick<Props, 'webcid'>) {
  const { feeds: list } = await fetchCompanyQa({ webcid, page, count: 5 })
  return [{ list }, page + 1] as const
}

/**
 * Changes questions in place and returns no new list. If question 7 is loaded and a change tells
 * of id 7 with a count of 3, its card then reads 3个回答.
 */
const followAnswers: Follow<FeedItem> = change =>
  askingActionChanged.hear(({ id, feeds_count }) =>
    change(questions => {
      for (const { id: ownId, style49 } of questions) {
        // A change without a count is passed over, while a count of 0 is taken. Ids go through
        // isSameId instead of a plain comparison.
        if (style49 && feeds_count !== undefined && isSameId(ownId, id))
          changeRecord(style49, () => Object.assign(style49, { answer_cnt: feeds_count }))
      }
    }),
  )

/** What members have asked those who work there. */
export function QuestionsPreview({ webcid, onTitleClick, onBottomLabelClick }: Props) {
  const { list } = usePagedList({ fetcher: getQuestions, filter: { webcid }, follow: followAnswers })
  return list.length > 0 ? (
    <IntroSection title="大家在聊" more={onTitleClick && '更多'} onMore={onTitleClick}>
      <Row horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={inRow}>
        {list.map(question => (
          <Question key={question.id} question={question} />
        ))}
      </Row>
      {onBottomLabelClick ? (
        <More onPress={onBottomLabelClick}>
          <MoreText>看看大家怎么说</MoreText>
        </More>
      ) : null}
    </IntroSection>
  ) : null
}

/**
 * An observer of its own, since the count is read here: what changeRecord alters in style49
 * reaches this card through watchRecord. A count of 0 or none shows the invitation to answer
 * instead of a number.
 */
const Question = observer(function Question({ question: { config, style49 = {} } }: { question: FeedItem }) {
  const page = usePageContext()
  const { title, text, answer_cnt } = watchRecord(style49)
  return (
    <Wrap>
      <AnswerCard horizontal onPress={() => openSchemaThrottle(page, config?.target)}>
        <Title>
          <TitleText numberOfLines={2}>{title || text}</TitleText>
        </Title>
        <AnswerText horizontal>{answer_cnt ? `${answer_cnt}个回答` : '等你回答'}</AnswerText>
      </AnswerCard>
    </Wrap>
  )
})

/**
 * Belongs to the content and not to the row, so the space at both ends scrolls along with the
 * cards.
 */
const inRow = { gap: 8, paddingHorizontal: 12 }
