/*
 * Draws the card of a job question by filling the slots of QuestionFrame: the publishing status
 * above the question and, at the foot, the answer count with the influence on offer beside a
 * follow control. Counts and the follow flag come from the store's styleData, the publishing state
 * from its data. A press on the follow control goes through useConcern, which asks the store and
 * reports back whether to draw the control or a loader.
 */
import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { StatusLoader } from '@/components/loader/StatusLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import { influenceOf } from '@/page/content/gossip/card/question/influenceOf'
import { QuestionFrame } from '@/page/content/gossip/card/question/QuestionFrame'
import type { QuestionCardProps } from '@/page/content/gossip/card/question/QuestionStore'
import { useConcern } from '@/page/content/gossip/card/question/useConcern'
import { PublishStatusView } from '@/page/content/publish/status/PublishStatusView'

interface Props extends QuestionCardProps {
  /** Of the description. */
  numberOfLines?: number
  /** Only the first three pictures are shown. */
  isHidden?: boolean
  /** A question that was just published has been said to be online. */
  onPublishFinish?: () => void
}

const { Stat, Points, Follow, Word, Loading } = makeParts(tokens => ({
  Stat: text({ flex: 1, fontSize: 13, color: tokens['common-secondary'] }),
  Points: text({ color: '#FFA408' }),
  Follow: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, height: 40, paddingHorizontal: 8 }),
  Word: text(
    { fontSize: 13, fontWeight: '500', color: tokens['common-blue'] },
    { followed: { color: tokens['common-tertiary'] } },
  ),
  Loading: view({ justifyContent: 'center', width: 72, height: 40 }),
}))

/**
 * Sizes the loader's picture to fit inside Loading, which is as high as Follow, so that the row
 * keeps its height when one replaces the other.
 */
const small = { width: scaleSize(34), height: scaleSize(34) }

/** A question about a job: answering it earns influence. */
export const JobQuestionCard = observer(function JobQuestionCard({ onPublishFinish, ...card }: Props) {
  const { dataStore, scene } = card
  const { tokens } = useTheme()
  const feed = watchRecord(dataStore.data)
  // A missing count is drawn as 0 and also reaches influenceOf as 0, so such a question counts as
  // one without answers.
  const { answer_cnt = 0, influence, is_my_concern } = dataStore.styleData
  // The status stays 'fetching' until half a second after the store has settled, and clickConcern
  // ignores calls until then.
  const { concernStatus, clickConcern } = useConcern(dataStore, scene)
  // Without influence this is undefined and the line ends after the count. An influence of 0.5
  // gives 抢沙发 and 0.5 points while there are no answers, but 去回答 and 0.1 points once there are 3.
  const earned = influenceOf(answer_cnt, influence)

  const renderStat = () => (
    <Stat numberOfLines={1}>
      {answer_cnt} 回答
      {earned ? (
        <>
          {` · ${earned.call}得`}
          <Points>{earned.points}</Points>
          影响力
        </>
      ) : null}
    </Stat>
  )
  // The wording follows is_my_concern in the store and is not switched here: a request that leaves
  // the flag as it was brings back the same word after the loader.
  const renderConcern = () =>
    concernStatus === 'fetching' ? (
      <Loading>
        <StatusLoader status="fetching" isShowText={false} imageStyle={small} clickError={clickConcern} />
      </Loading>
    ) : (
      <Follow onPress={clickConcern}>
        {is_my_concern ? null : <IconPicture kind="plus" size={12} color={tokens['common-blue']} />}
        <Word followed={Boolean(is_my_concern)}>{is_my_concern ? '已关注' : '关注问题'}</Word>
      </Follow>
    )
  // onPublishFinish was taken out of `card`, so it reaches the status view alone. The task status
  // is compared with undefined, not tested for truth: a status of 0 still draws the view.
  return (
    <QuestionFrame
      {...card}
      before={
        feed.local_task_status === undefined ? null : (
          <PublishStatusView
            local_task_status={feed.local_task_status}
            publish_error_msg={feed.publish_error_msg}
            publish_tip={feed.publish_tip}
            publish_progress={feed.publish_progress}
            id={feed.id}
            hash={feed.hash}
            onFinish={onPublishFinish}
          />
        )
      }
      footer={
        <>
          {renderStat()}
          {renderConcern()}
        </>
      }
    />
  )
})
