/*
 * Shows a scored theme with the list of objects under it. One call of openSubject makes the stores
 * and the route for the whole life of the page: the detail store loads the head, the object store
 * loads the list by the route's gid, and the page store holds the ids of circle and theme. News
 * about themes comes in through changeSubject, which writes to the same post that the head draws
 * from.
 */
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { readRoute } from '@/core/config/routeFields'
import { hearAll } from '@/core/events/broadcastOf'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { changeRecord, watchRecord } from '@/core/store/sharedRecord'
import { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { type GossipDetailRoute, gossipDetailRoute } from '@/page/content/anonymous/detail/gossipDetailRoute'
import { RateObjectList } from '@/page/content/anonymous/detail/scoring/RateObjectList'
import { ScoringDetailPage } from '@/page/content/anonymous/detail/scoring/ScoringDetailPage'
import { ScoringPostHeader } from '@/page/content/anonymous/detail/scoring/ScoringPostHeader'
import { useScoringHeader } from '@/page/content/anonymous/detail/scoring/useScoringHeader'
import { useBesideGossip } from '@/page/content/anonymous/detail/useBesideGossip'
import { useGossipComments } from '@/page/content/anonymous/detail/useGossipComments'
import { ScoringObjectListStore } from '@/page/content/anonymous/scoring/ScoringObjectListStore'
import { ScoringPageStore } from '@/page/content/anonymous/scoring/ScoringPageStore'
import { totalScore } from '@/page/content/anonymous/scoring/scoreTexts'
import { hearSubjects, type SubjectChange } from '@/page/content/anonymous/scoring/subjectChanges'

/**
 * The one field read from the request beside the route. Where it is missing, ask fills in the
 * circle from the reply.
 */
const opened = record({ webcid: text })

class SubjectStore extends GossipDetailStore {
  override readonly type = 'scoring_subject_detail'

  /**
   * A change works on a list of posts, so the post goes in as a list of one and the first result
   * is taken. If the list comes back empty, the post stands in for it and nothing changes. It is
   * an arrow field because hearSubjects is given it without its store.
   */
  readonly changeSubject = (change: SubjectChange) => {
    const { gossipData: post } = this
    const { scoring_subject } = change([post])[0] ?? post
    // Compared by identity: a change that does not concern this theme has to hand back the same
    // scoring_subject object, or the record is written for nothing.
    if (scoring_subject !== post.scoring_subject) changeRecord(post, () => (post.scoring_subject = scoring_subject))
  }
}

function openSubject(context: PageContextValue) {
  const { req } = context
  const [store, objectStore, pageStore] = [new SubjectStore(), new ScoringObjectListStore(), new ScoringPageStore()]
  store.setContextData(context)
  const route = gossipDetailRoute(req)
  pageStore.setRequiredIds(readRoute(req, opened).webcid ?? '', route.gid)
  return { store, objectStore, pageStore, route }
}

/** A theme, with what members score under it. */
const ScoringSubjectDetail = observer(function ScoringSubjectDetail() {
  const context = usePageContext()
  // Made in the initializer of useState, so stores and route stay the same objects over redraws.
  // The effects and callbacks below depend on them and would otherwise start over.
  const [{ store, objectStore, pageStore, route }] = useState(() => openSubject(context))
  const comments = useGossipComments(store, route)
  // useScoringHeader loads again whenever ask is a new function. Without useCallback each redraw
  // would bring another request.
  const ask = useCallback(
    async (params: GossipDetailRoute['header']) => {
      const reply = await store.getDetailHeader(params)
      // A reply without a post or theme leaves webcid undefined, and a circle that is already
      // known is kept.
      const { webcid } = reply.gossip?.scoring_subject ?? {}
      // Links do not always name the circle.
      if (webcid && !pageStore.webcid) pageStore.setWebcid(String(webcid))
      // Passed on whole, as useScoringHeader reads the comment count and the nickname guide from
      // it.
      return reply
    },
    [store, pageStore],
  )
  const fetchSubject = useScoringHeader({ store, commentStore: comments.commentStore, route, ask })
  // Asking again always loads the head, but the list only if it had failed, so objects that are
  // already shown stay in place.
  const fetchHeaderData = () => {
    fetchSubject()
    if (objectStore.loaderStatus === 'error') objectStore.initList(route.gid)
  }
  useBesideGossip(store, route)
  useEffect(() => {
    objectStore.initList(route.gid)
    // The two subscriptions and the closing of the list are joined into the one cleanup of this
    // effect.
    return hearAll(objectStore.listen(), hearSubjects(store.changeSubject), objectStore.close)
  }, [store, objectStore, route])

  return (
    <ScoringDetailPage
      title="评分主题"
      {...{ store, route, comments, fetchHeaderData }}
      header={<Subject {...{ store, objectStore, pageStore }} />}
    />
  )
})

export default ScoringSubjectDetail

type Stores = Pick<ReturnType<typeof openSubject>, 'store' | 'objectStore' | 'pageStore'>

const Subject = observer(function Subject({ store, objectStore, pageStore }: Stores) {
  // The post is watched here and not in the page around it, so a new score has to redraw only this
  // part.
  const post = watchRecord(store.gossipData)
  return (
    <>
      <ScoringPostHeader post={post} score={totalScore(post)} raters={post.scoring_subject?.interact_uv} />
      <RateObjectList detailStore={store} objectStore={objectStore} pageStore={pageStore} />
    </>
  )
})
