/*
 * Shows the page of one thing that members score, with the stars in its header and the comments in
 * the shared frame. The first render fills a store from the route; hooks then load the header and
 * the comments, and a change in the number of comments has the score asked for again. Pressing a
 * star sends nothing by itself: it opens the keyboard and keeps the score as a pending choice.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Rating } from '@/components/choice/Rating'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { readRoute } from '@/core/config/routeFields'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text as asText } from '@/core/record/values'
import { watchRecord } from '@/core/store/sharedRecord'
import { gossipDetailRoute } from '@/page/content/anonymous/detail/gossipDetailRoute'
import { ScoringDetailPage } from '@/page/content/anonymous/detail/scoring/ScoringDetailPage'
import { ScoringObjectCommentStore } from '@/page/content/anonymous/detail/scoring/ScoringObjectCommentStore'
import { ScoringObjectDetailStore } from '@/page/content/anonymous/detail/scoring/ScoringObjectDetailStore'
import { ScoringPostHeader } from '@/page/content/anonymous/detail/scoring/ScoringPostHeader'
import { useScoringHeader } from '@/page/content/anonymous/detail/scoring/useScoringHeader'
import { useBesideGossip } from '@/page/content/anonymous/detail/useBesideGossip'
import { useGossipComments } from '@/page/content/anonymous/detail/useGossipComments'
import { ownScore } from '@/page/content/anonymous/scoring/scoreTexts'

const opened = record({ fr: asText, webcid: asText, subject_id: asText })

const { Own, Label } = makeParts(tokens => ({
  Own: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Label: text({ fontSize: 14, color: tokens['common-primary'] }),
}))

/**
 * Fields that the route lacks become empty strings. The score is set last, from the post that the
 * store holds by then.
 */
function openObject(context: PageContextValue) {
  const { req } = context
  const { fr = '', webcid = '', subject_id = '' } = readRoute(req, opened)
  const store = new ScoringObjectDetailStore()
  store.setContextData(context)
  store.setFr(fr)
  store.setWebcid(webcid)
  store.setSubjectId(subject_id)
  store.initCurrentMyScore()
  return { store, route: gossipDetailRoute(req) }
}

/** Something that members score, with what they say of it. */
const ScoringObjectDetail = observer(function ScoringObjectDetail() {
  const context = usePageContext()
  // The initializer runs on the first render only, so the page keeps one store and a choice not
  // yet sent survives later renders.
  const [{ store, route }] = useState(() => openObject(context))
  // The class given here is the one that the cast in the effect below relies on for hearScores.
  const comments = useGossipComments(store, route, ScoringObjectCommentStore)
  const { commentStore } = comments
  const fetchHeaderData = useScoringHeader({ store, commentStore, route, ask: store.getScoringObjectDetailHeader })
  useBesideGossip(store, route)
  // The function that hearScores returns becomes the cleanup, so listening ends with the page.
  // Totals count only after the comments have loaded: going from 12 to 13, or back to 12, renews
  // the score, while the first 12 does not.
  useEffect(
    () => (commentStore as ScoringObjectCommentStore).hearScores(() => store.renewScore(route.header)),
    [store, commentStore, route],
  )

  return (
    <ScoringDetailPage
      title="评分详情"
      {...{ store, route, comments, fetchHeaderData }}
      header={<ScoredObject store={store} />}
    />
  )
})

export default ScoringObjectDetail

const ScoredObject = observer(function ScoredObject({ store }: { store: ScoringObjectDetailStore }) {
  const post = watchRecord(store.gossipData)
  const { scoring_object = {} } = post
  // This is the score already given, while the stars show the chosen one. After 3 was given and 5
  // is pressed, the label still says 3 and the stars show 5.
  const my_score = ownScore(post)
  const choose = (score: number) => {
    // Clears the comment being replied to before the panel opens, so the score is not tied to an
    // answer to someone.
    store.setReplyData(null)
    // The stars move only if the panel did open; otherwise the earlier value stays.
    if (store.openKeyboardPanel('text')) store.setCurrentMyScore(score)
  }
  return (
    <ScoringPostHeader post={post} score={scoring_object.final_score} raters={scoring_object.interact_uv}>
      <Own>
        <Label>{my_score ? `我打了${my_score}分` : '点击星星评分'}</Label>
        <Rating value={store.currentMyScore} onChange={choose} iconGap={8} />
      </Own>
    </ScoringPostHeader>
  )
})
