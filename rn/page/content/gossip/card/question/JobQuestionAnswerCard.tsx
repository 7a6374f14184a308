/*
 * Draws a question with one answer under it, inside QuestionFrame, and a footer with likes and
 * replies. The data comes from dataStore, which also receives broadcast payloads and handles the
 * tap on the answer's text.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { hearBroadcasts } from '@/core/events/hearBroadcasts'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { useTapOnce } from '@/core/util/useTapOnce'
import { NameLine } from '@/page/content/gossip/card/question/QuestionBody'
import { QuestionFrame } from '@/page/content/gossip/card/question/QuestionFrame'
import type { QuestionCardProps } from '@/page/content/gossip/card/question/QuestionStore'
import { CardText } from '@/page/post/blocks/text/CardText'

const { Answer, Counts } = makeParts(tokens => ({
  Answer: view({
    gap: 6,
    marginTop: 12,
    paddingLeft: 10,
    borderLeftWidth: 2,
    borderLeftColor: tokens['common-border'],
  }),
  Counts: text({ flex: 1, fontSize: 13, color: tokens['common-secondary'] }),
}))

/** Lists of companies put cards close to one another. */
export const isInCompanyStyleAB = (scene = '') => scene.startsWith('company')

/** A question with one of its answers. */
export const JobQuestionAnswerCard = observer(function JobQuestionAnswerCard(card: QuestionCardProps) {
  const { dataStore, idx, scene } = card
  const context = usePageContext()
  // The return value is not needed: the call stands here so that this observer follows the record,
  // while the values shown are read from styleData.
  watchRecord(dataStore.data)
  // A missing answer becomes {}, so the card can still draw its counts.
  const { answer = {}, answer_cnt = 0, likes = 0 } = dataStore.styleData
  // What hearBroadcasts returns serves as the effect's cleanup, which runs on unmount and before
  // another dataStore is listened for.
  useEffect(() => hearBroadcasts((_message, _sent, payload) => dataStore.onActionToWebView(payload)), [dataStore])
  const open = useTapOnce(() => dataStore.onPressCard({ context, position: idx }))
  return (
    <QuestionFrame
      {...card}
      bottom={isInCompanyStyleAB(scene) ? 0 : 14}
      footer={<Counts>{`${likes} 赞 · ${answer_cnt} 回复`}</Counts>}
    >
      <Answer>
        {answer.header?.title ? <NameLine header={answer.header} /> : null}
        <CardText folds text={answer.text} fontSize={15} lineSpace={4} numberOfLines={5} onPress={open} />
      </Answer>
    </QuestionFrame>
  )
})
