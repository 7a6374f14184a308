/*
 * Draws a checkbox row for sending the note as a direct message, with wording that depends on
 * isRecruitMem. It keeps no state: a tap hands the opposite of isChosen to the owner, and the mark
 * changes once that comes back as a prop.
 */
import { CheckMark } from '@/components/choice/CheckMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { DirectMessageFacts } from '@/page/network/note/useData'

interface Props {
  facts: DirectMessageFacts
  isChosen: boolean
  onChoose: (isChosen: boolean) => void
}

const { Row, Texts, Title, Price } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', gap: 8, marginTop: 16 }),
  Texts: view({ flex: 1, gap: 2 }),
  Title: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Price: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

const markStyle = { marginTop: 2 }

/** Reaches the person at once, whether he accepts the request or not. */
export function DirectMessageOption({ facts, isChosen, onChoose }: Props) {
  // Only the recruiter's text names tickets. Missing numbers count as 0, so a cost of 2 with no
  // remainder given reads 需要 2 张券，还有 0 张 and not undefined.
  const { isRecruitMem, consumeTicket = 0, remainTicket = 0 } = facts
  return (
    <Row accessibilityRole="checkbox" aria-checked={isChosen} activeOpacity={1} onPress={() => onChoose(!isChosen)}>
      <CheckMark checked={isChosen} style={markStyle} />
      <Texts>
        <Title>{`用${isRecruitMem ? '立即沟通' : '极速联系'}发送`}</Title>
        <Price>
          {`不用等对方通过，马上送达${isRecruitMem ? `。需要 ${consumeTicket} 张券，还有 ${remainTicket} 张` : ''}`}
        </Price>
      </Texts>
    </Row>
  )
}
