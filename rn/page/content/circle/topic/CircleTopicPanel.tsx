/*
 * Draws a card with a title, a line of words and, if there is a target, a button that opens it.
 * Everything comes in through the props; the card keeps no state and asks for nothing.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { TopicPanel } from '@/page/content/circle/api/circleTopicApi'

interface Props {
  panel: TopicPanel
  auditStatus: number
}

const { Card, Words, Title, Desc } = makeParts(tokens => ({
  Card: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 8,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Words: view({ flex: 1 }),
  Title: text({ fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Desc: text({ marginTop: 2, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/**
 * The one value of auditStatus that changes the card; with any other number desc is shown.
 */
const inReview = 1

/** Above the topics of a circle: the way to one of one's own. */
export function CircleTopicPanel({ panel: { title, desc, button_text, target }, auditStatus }: Props) {
  const context = usePageContext()
  // A panel without a title draws nothing, even if it has a desc or a target. The hook above runs
  // in either case.
  if (!title) return null
  const words = auditStatus === inReview ? '你的话题正在审核，通过后就会出现在这里' : desc
  return (
    <Card>
      <Words>
        <Title>{title}</Title>
        <Desc>{words}</Desc>
      </Words>
      {target ? (
        <Button type="button_s_exact_gray_round" onPress={() => openSchemaThrottle(context, target)}>
          {button_text}
        </Button>
      ) : null}
    </Card>
  )
}
