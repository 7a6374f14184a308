/*
 * Builds the handlers for a person's card: opening the profile, asking to be friends, writing and
 * fast contact. Each of these four first awaits `unlocked` and goes on only if it returns an
 * object, then reports and calls the navigation, the native host or `tryAddFriend`. A row's own
 * `onItemPress` bypasses this when the profile is opened. The card is a shared record, so its
 * changes go through `changeRecord`, and `isUnlocking` is common to all four actions.
 */
import { useRef } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { scriptEventOf } from '@/core/events/scriptEventOf'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { showProgressWhenSlow } from '@/core/message/progress'
import { showDialog } from '@/core/message/showDialog'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openAuthGuide } from '@/core/navigation/openers/openAuthGuide'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { usePageContext } from '@/core/page/PageContext'
import { changeRecord } from '@/core/store/sharedRecord'
import { useTapOnce } from '@/core/util/useTapOnce'
import { type AddFriendOptions, JUMP_TO_FRIEND_TAG_LIST, Status } from '@/page/network/AddFriendOptions'
import type { CardProps, UnlockClick } from '@/page/network/card/context/CardProps'
import type { CardPings } from '@/page/network/track/cardPings'
import { tryAddFriend } from '@/page/network/tryAddFriend'
import { wasAsked } from '@/page/record/person/ContactCardData'

/** Tells the lists of this script whom a card has asked, as a text. */
export const friendAdded = scriptEventOf<string>('rn.add.friends')

/** What can be done with a person's card. */
export function useAction(row: CardProps, _ping: CardPings) {
  const { auth_info, react_id } = usePageContext()
  const { card = {}, from, index: position, recid, needUnlock, unlockPress } = row
  const { id, ktid, lightdata, lightgroup, load_id } = card
  // A ref, since it must change at once: a second tap sees it before any redraw. `useTapOnce`
  // wraps each action separately, so this flag is what keeps a tap on one button from starting a
  // second unlocking while another button's is pending.
  const isUnlocking = useRef(false)

  const jumpMember = () => void openNodePage('uh_memlist', { fr: from, is_mem_pop: 1 }, { title: '会员中心' })

  /** Opens a locked person first. Without an answer the member has been led elsewhere, or told why. */
  async function unlocked(click: UnlockClick) {
    // The work lock is checked before the ordinary one, so a card with both leads to the
    // authentication guide and asks for no unlocking.
    if (card.judge_work_lock) {
      _ping.pingWorkLockClick()
      openAuthGuide(auth_info.u, from, from)
      return undefined
    }
    // An open card returns an object even when its token is undefined. Callers therefore test the
    // object, not the token.
    if (!card.lock) return { trackable_token: card.trackable_token }
    // Unlocking needs both the flag and the callback from the list; if either is missing, the
    // member is sent to the membership page.
    if (!needUnlock || !unlockPress) {
      jumpMember()
      return undefined
    }
    // Returns before the `try`, so a dropped tap doesn't reach `finally` and clear the flag of the
    // request still running.
    if (isUnlocking.current) return undefined
    isUnlocking.current = true
    _ping.pingUnlockClick()
    try {
      // `unlockPress` may return a plain value or a promise, and `Promise.resolve` accepts both.
      // As it is called inside the `try`, an immediate throw is shown to the member like a
      // rejection.
      const trackable_token = await showProgressWhenSlow(Promise.resolve(unlockPress(click)))
      // Any string counts as success, even an empty one; every other answer leaves the card
      // locked.
      if (typeof trackable_token !== 'string') return undefined
      // The next tap must not pay for the same person again.
      changeRecord(card, () => Object.assign(card, { lock: false, trackable_token }))
      return { trackable_token }
    } catch (error) {
      toast_error_handler(error)
      return undefined
    } finally {
      // Runs after success, refusal and failure alike. Without it one failed attempt would block
      // unlocking for as long as the card stays mounted.
      isUnlocking.current = false
    }
  }

  /** Ends as `tryAddFriend` does. */
  const addFriend = async (options: AddFriendOptions) => {
    // The member's own data is fetched only if the row didn't bring it. If that fails, the promise
    // rejects before the ping is sent.
    const mycard = row.mycard ?? (await getMyInfoPromise('useAction'))
    _ping.pingAddfriend(mycard)
    const dialog = { show: showDialog }
    const source = from || 'nofr'
    // `ktid` is preferred to `id`, and `mycard` is spread last so that it wins over one in
    // `options`.
    return tryAddFriend('', auth_info, AppConfig, auth_info.u, ktid ?? id ?? '', source, { ...options, mycard }, dialog)
  }

  async function ask() {
    if (!(await unlocked('add_friend'))) return
    // Whoever is refused has been told.
    const answer = await addFriend({ [JUMP_TO_FRIEND_TAG_LIST]: true, load_id, react_id }).catch(() => undefined)
    // Also ends here when `addFriend` was rejected, since the catch turns that into undefined. The
    // card is marked and the lists are told only after a success.
    if (answer !== Status.success) return
    // Lists follow by themselves, but the card may stand in none.
    if (!wasAsked(card)) changeRecord(card, () => Object.assign(card, { done: 1 }))
    row.changeCardStaus?.(ktid)
    // The event carries text, so the id travels as JSON and listeners have to parse it.
    friendAdded.send(JSON.stringify({ uid: ktid ?? id }))
  }

  async function open() {
    // Replaces the whole path below: no unlocking and no ping happen here for such a row.
    if (row.onItemPress) return row.onItemPress()
    const opened = await unlocked('visit_profile')
    if (!opened) return
    _ping.Pingdetail()
    // `opened` brings the `trackable_token`, either the card's own or the one just received from
    // unlocking. A card without lights is reported with light 0 and the group 'default'.
    open_contact_detail({
      uid: id,
      from: from || 'network_tab',
      position,
      recid,
      lightgroup: lightgroup || 'default',
      lightid: lightdata?.[0]?.lightid ?? 0,
      ...opened,
      uinfo: row.inProfileLcpAb ? { card } : undefined,
    })
  }

  async function write() {
    if (!(await unlocked('send_msg'))) return
    _ping.pingSendMSG()
    KeltoNative.chat?.(null, String(id), false, null, false)
  }

  async function contactFast() {
    if (!(await unlocked('fast_contact'))) return
    _ping.pingFC()
    openNodePage(
      'uh_chat',
      { u2: id, from: from || 'fc_search', component_project: 'rn' },
      { title: '极速联系', flag: false },
    )
  }

  // `addFriend` goes out unwrapped, so a caller gets its promise and status. Unlike
  // `onAddFriendPress` it neither unlocks the card nor marks it as asked.
  return {
    jumpMember: useTapOnce(jumpMember),
    addFriend,
    onAddFriendPress: useTapOnce(ask),
    onItemPress: useTapOnce(open),
    onSendMessage: useTapOnce(write),
    onFastContact: useTapOnce(contactFast),
  }
}

export type CardActions = ReturnType<typeof useAction>
