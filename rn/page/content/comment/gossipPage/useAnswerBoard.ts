/*
 * Keeps the state of the input on the page of answers and decides when it may open. The loaded
 * data tells whether the member may write, and together with the post and the answer replied to it
 * settles the names on offer and the placeholder. Presses are checked by the before functions,
 * while openKeyboard checks for itself and then hands over to setKeyboardPanelVisible. Two effects
 * open the input on arrival, one for a chosen answer and one for the keyboard field of the route.
 */
import { useEffect, useMemo, useRef, useState } from 'react'
import { isIOS } from '@/core/device/isIOS'
import { isOnWifi } from '@/core/device/isOnWifi'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { AnswersRoute } from '@/page/content/comment/gossipPage/answersRoute'
import type { GossipAnswers } from '@/page/content/comment/gossipPage/useGossipAnswers'
import { commentPlaceholder } from '@/page/content/comment/identity/commentHints'
import type { KeyboardPanelKind, ReplyTarget } from '@/page/content/comment/store/CommentHost'
import { refuseGlance } from '@/page/content/comment/store/refuseGlance'
import { getCommentUserNames, getDefaultName, isForRealNames } from '@/page/content/comment/userNames'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import { getPublishAuthority, type PublishAuthority } from '@/page/content/gossip/api/getPublishAuthority'

/** Android opens no keyboard before the page has slid in. */
const keyboardDelay = () => (isIOS() ? 0 : 500)

/** Whether the input is open, whom the answer is for, and under which name it is written. */
export function useAnswerBoard(route: AnswersRoute, { data, comment_usernames, chooseUserName }: GossipAnswers) {
  const { gossip_card, gid, cid, chosen, query } = route
  const context = usePageContext()
  const [keyboardPanelVisible, changeKeyboardPanelVisible] = useState<KeyboardPanelKind>('none')
  const [replyData, setReplyData] = useState<ReplyTarget | null>(null)
  // A ref, since the promise is passed on and its arrival need not redraw the page.
  const publishAuthority = useRef<Promise<PublishAuthority>>(undefined)
  const [isWifi, setIsWifi] = useState(false)
  // The void keeps the promise from being returned to React as a cleanup function. Until it
  // resolves the placeholder is the one for no wifi.
  useEffect(() => void isOnWifi().then(setIsWifi), [])

  // The post, the comment and the answer replied to. A new reply target can thus change the names
  // on offer, the default among them, and through its type the placeholder.
  const above = { main: gossip_card, cmt1: data?.src_comment, cmt2: replyData }
  const offeredUserNames = getCommentUserNames({ defaultUserNames: comment_usernames, ...above })
  const username_type = getDefaultName(offeredUserNames)?.username_type
  const placeholder = useMemo(() => commentPlaceholder({ username_type, isWifi }), [username_type, isWifi])

  // Either flag takes the authority away. Before the data is there both are undefined, so
  // authority is true until the first page says otherwise.
  const authority = !data?.is_general_circle_glanced && !data?.is_company_circle_glanced
  // The order counts: when requestAuthorize answers true, refuseGlance is not called, so a member
  // is stopped by one of them at a time.
  const mayWrite = () => !requestAuthorize('COMMENTBOX', gossip_card, context) && !refuseGlance(!authority)

  const beforeInputPress = () => {
    logV2(context.react_id, 'gossip_detail_comment_click', {
      rn: 1,
      gid,
      gossip_from: 'gossip_detail',
      page_belong: 'gossip_comment_level2',
      comment_id: cid,
    })
    return mayWrite()
  }
  // A frozen post still takes answers, but its name cannot be changed here. That check comes last,
  // so the toast is seen only by those who may write.
  const beforeAvatarPress = () => {
    if (!mayWrite()) return false
    const isFrozen = gossip_card?.is_freeze === 1
    if (isFrozen) toast('仅限实名讨论')
    return !isFrozen
  }

  /** Null: the answer is for the comment itself. Without a target it is for whom it was. */
  const setKeyboardPanelVisible = useEffectEvent((kind: KeyboardPanelKind, target: ReplyTarget | null = replyData) => {
    // openKeyboard passes no target, so an answer begun for someone stays addressed to them when
    // the input opens again.
    setReplyData(target)
    changeKeyboardPanelVisible(kind)
    // Asked for at the first call and then kept, so later ones share the same promise. A failure
    // becomes an empty object, so whoever awaits it gets no rejection.
    publishAuthority.current ??= getPublishAuthority().catch(() => ({}))
  })
  const openKeyboard = useEffectEvent(() => {
    // Whoever writes already goes on.
    if (keyboardPanelVisible === 'none' && mayWrite()) setKeyboardPanelVisible('text')
  })

  useEffect(() => {
    // An answer with a link was tapped for the link.
    if (!chosen || /https?:\/\//i.test(chosen.rt ?? '')) return
    const timer = setTimeout(() => setKeyboardPanelVisible('text', chosen), keyboardDelay())
    // Leaving the page within the delay cancels the opening.
    return () => clearTimeout(timer)
  }, [chosen])

  // '1' asks for the keyboard; '0', a missing field or a text that is no number does not.
  const wantsKeyboard = Boolean(Number(query.keyboard))
  const page = data?.page
  useEffect(() => {
    // Waits for the first page, because mayWrite would pass on the authority assumed before it.
    // The test is for undefined, since page 0 is a loaded page.
    if (!wantsKeyboard || page === undefined) return
    const timer = setTimeout(openKeyboard, keyboardDelay())
    return () => clearTimeout(timer)
  }, [wantsKeyboard, page])

  // The store part carries the raw setters beside the values. Changing the panel through
  // changeKeyboardPanelVisible sets neither the target nor the request for publishAuthority, which
  // setKeyboardPanelVisible does.
  return {
    authority,
    publishAuthority,
    beforeInputPress,
    beforeAvatarPress,
    openKeyboard,
    setKeyboardPanelVisible,
    store: {
      keyboardPanelVisible,
      changeKeyboardPanelVisible,
      replyData,
      setReplyData,
      commentUserNames: comment_usernames,
      /** Of all names, those for the answer that is being written. */
      offeredUserNames,
      isForRealNames: isForRealNames(above),
      changeUserNames: chooseUserName,
      commentPlaceholder: placeholder,
    },
  }
}

export type AnswerBoard = ReturnType<typeof useAnswerBoard>
