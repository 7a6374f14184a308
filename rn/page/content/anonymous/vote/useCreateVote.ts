/*
 * Holds the draft of a vote and sends it. A send checks the draft, then the member's profile,
 * creates the vote on the server, and then either publishes a post with its number or broadcasts
 * it to the page that asked. The page closes after all of that has succeeded. A vote that was
 * created is remembered, so that a retry after a refused post does not create it again.
 */
import { isEqual } from 'es-toolkit'
import { useRef, useState } from 'react'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { useSending } from '@/core/form/useSending'
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { trackEvent } from '@/core/tracking/trackEvent'
import { createVoteApi, type WrittenVote } from '@/page/content/anonymous/vote/voteApi'
import { draftFrom, lackOf, type VoteDraft } from '@/page/content/anonymous/vote/voteDraft'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { submitGossipVote } from '@/page/content/gossip/publishGossip'
import { broadcastCircleGossipPublished } from '@/page/content/publish/queue/broadcastCircleGossipPublished'

const route = record({ webcid: text, auto_publish_vote: text, publish_react_id: text })

/** The vote that is being written, and how it leaves: into a post of its own, or to the page that asked for it. */
export function useCreateVote() {
  const context = usePageContext()
  const { react_id, req } = context
  const { webcid = '', auto_publish_vote, publish_react_id = '' } = useRoute(route)
  // The function form reads the handed-over data on the first render alone; later renders keep
  // what the member has typed.
  const [draft, setDraft] = useState(() => draftFrom(req.data))
  // Merges into the latest draft and not into the one of this render, so two changes in quick
  // succession both survive.
  const change = (fields: Partial<VoteDraft>) => setDraft(known => ({ ...known, ...fields }))

  const closePage = () => goBack(react_id)

  /** Where the post of a vote was refused, the same vote goes with the next try. */
  const created = useRef<{ vote: WrittenVote; vote_id: string | number }>(undefined)
  async function create(vote: WrittenVote) {
    // Compares by content, because each send builds a new object. Any edit makes the two differ,
    // and a new vote is created.
    if (isEqual(created.current?.vote, vote)) return created.current?.vote_id
    const { vote_id } = await createVoteApi(context, webcid, vote)
    if (vote_id !== undefined) created.current = { vote, vote_id }
    return vote_id
  }

  async function send(vote: WrittenVote) {
    const vote_id = await create(vote)
    // Without a number there is nothing to publish or to announce; false keeps the page open.
    if (vote_id === undefined) return false
    if (flag(auto_publish_vote))
      broadcastCircleGossipPublished(await submitGossipVote(react_id, webcid, vote_id), publish_react_id)
    else sendNativeBroadcast('broadcast_vote_update', { vote_id, vote })
    return true
  }

  const { isSending, send: createVote } = useSending(async () => {
    // The order matters: an incomplete draft is answered with a toast before the profile check and
    // before any request.
    const lack = lackOf(draft)
    if (lack) return toast(lack)
    // A false answer from the profile check ends the send quietly here, with the draft untouched.
    if (!(await badProfileIntercept())) return
    const { subject, options, upperLimit: upper_limit, allowDirectView: allow_direct_view } = draft
    // The draft's names are turned into those of the request here. The page closes on true alone,
    // so a vote that did not get through stays on screen for another try.
    if (await loading('创建中', send({ subject, upper_limit, options, allow_direct_view }))) closePage()
  })

  const changeUpperLimit = () => {
    // Switches between 1 and -1; the new value goes both into the draft and into the tracking
    // record.
    const upperLimit = draft.upperLimit === 1 ? -1 : 1
    change({ upperLimit })
    trackEvent('publish_votebutton_click', { action: upperLimit })
  }
  const changeAllowDirectView = () => {
    const allowDirectView = draft.allowDirectView ? 0 : 1
    trackEvent('publish_allowdirect_switch', { is_direct_view: allowDirectView })
    change({ allowDirectView })
  }
  return {
    draft,
    publishesItself: Boolean(flag(auto_publish_vote)),
    change,
    isSending,
    createVote,
    changeUpperLimit,
    changeAllowDirectView,
    closePage,
  }
}
