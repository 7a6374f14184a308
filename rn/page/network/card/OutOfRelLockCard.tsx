/*
 * Shows a person the member cannot open yet, with a lock badge, and decides what a tap does. The
 * contact's lock style makes the choice: one type spends an unlock on the server, every other type
 * opens the member centre. Showing and tapping are recorded with the same tracked values, and a
 * tap is also told to the tracker around the row. A successful unlock is reported through
 * onProfileUnlock; the card itself keeps no unlocked state.
 */
import { use } from 'react'
import { Image, StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { TapContext } from '@/core/exposure/TapListener'
import { toast } from '@/core/message/toast'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { useABValue } from '@/core/storage/useABValue'
import { useTapOnce } from '@/core/util/useTapOnce'
import { api_search_unlock_consume } from '@/page/member/api_search_unlock_consume'
import { getMemberEntryFrom } from '@/page/member/lock/getMemberEntryFrom'
import { handlePingClick, type LockCardPingback, pingInView } from '@/page/member/lock/lockCardPings'
import { spendUnlock } from '@/page/member/lock/spendUnlock'
import { useMemberMarketing } from '@/page/member/market/getMemberMarketingCached'
import { useUserIntention } from '@/page/member/useUserIntention'
import { type BaseCardProps, BaseContactCard } from '@/page/network/card/BaseContactCard'
import { LockStyleBadge } from '@/page/network/card/LockStyleBadge'
import { besideName } from '@/page/network/card/parts/CardActionButton'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import fastContact from '@/resource/member/fastContact.png'

interface OutOfRelProps extends Omit<BaseCardProps, 'contact' | 'pingback'> {
  contact?: ContactCardData
  pingback?: LockCardPingback
  recuiter_potential_jump_member_type?: number
  /** The person was opened: the list does the same for its record. */
  onProfileUnlock?: (unlock: { id?: number | string }, trackable_token?: string) => void
}

const { Operation, FastContact } = makeParts(() => ({
  Operation: view({ flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', ...besideName }),
  FastContact: touchable({ marginRight: 8 }),
}))
const { size } = StyleSheet.create({ size: { width: 32, height: 28 } })

const memberCentre = { title: '会员中心', flag: false }
/**
 * The quick contact picture opens the same page as the lock, but with a fixed fr of its own and no
 * target_mem_id.
 */
const openFastContact = () =>
  void openNodePage('uh_memlist', { tpl: 'show', fr: 'search_fast_contact_nomem' }, memberCentre)

/** Somebody out of the member's reach. An unlock opens him, or a membership. */
export const OutOfRelLockCard = ({ contact, ...card }: OutOfRelProps) =>
  contact ? <LockCard {...card} contact={contact} /> : null

function LockCard({
  contact,
  pingback,
  onProfileUnlock,
  useNewBaseContactCard = true,
  ...card
}: OutOfRelProps & { contact: ContactCardData }) {
  const { value: contact_btn_ab } = useABValue('contact_card_nomember')
  const { target_mem_id } = useMemberMarketing()
  const { is_potential_recruiter } = useUserIntention()
  // May be absent when no tracker surrounds the row, hence the optional call below.
  const tellRow = use(TapContext)
  const { id, lock_style = {} } = contact
  // A contact without a lock_style gets the type default, so a tap leads to the member centre.
  // These defaults replace undefined only, not null.
  const { type: lockStyleType = 'default', text: lockStyleText = '' } = lock_style
  // The same fr goes into the unlock request, the pings and the member centre address, so that all
  // three agree on where the member came from.
  const fr = getMemberEntryFrom(card.from, card.recuiter_potential_jump_member_type)
  const tracked = { contact, pingback, fr }

  const toMemberCenter = () =>
    void openNodePage('uh_memlist', { tpl: 'show', fr, target_mem_id: target_mem_id || undefined }, memberCentre)

  // Without an id nothing is sent, and a falsy answer from spendUnlock ends the matter silently.
  // With succ 1 the list gets the id and the token. Otherwise equity_left decides: 2 left shows
  // the toast to try again later, 0 left opens the member centre.
  async function consumeSearchUnlock() {
    if (id === undefined) return
    const answer = await spendUnlock(id, () => api_search_unlock_consume({ uid2: id, fr }))
    if (!answer) return
    if (answer.succ === 1) onProfileUnlock?.({ id }, answer.trackable_token)
    else if (answer.equity_left) toast('暂时无法解锁，请稍后再试')
    // None is left: more are sold there.
    else toMemberCenter()
  }
  // The lock type is looked at on each render, and whichever action it picks goes through
  // useTapOnce, because calling consumeSearchUnlock again would send another request.
  const press = useTapOnce(lockStyleType === 'search_oor_lock_v2' ? consumeSearchUnlock : toMemberCenter)

  // All three conditions must hold. Number lets the test value be 1 or '1'; while it is undefined
  // the result is NaN, and the picture stays away. The text is compared word for word, so another
  // wording of the lock hides it too.
  const offersContact = !is_potential_recruiter && Number(contact_btn_ab) === 1 && lockStyleText === '查看资料'
  return (
    <ExposureTracker
      once
      eventName="vip_center_entry"
      exposureKey={String(contact.uuid ?? contact.hash ?? id)}
      extra={{ contact_card_wrapper: 'outRelCard', query_word: pingback?.searchKey ?? '' }}
      onPingShow={fields => pingInView(tracked, fields)}
      onPingClick={fields => {
        handlePingClick(tracked, fields)
        // This tracker keeps the taps of its card from the one around the row.
        tellRow?.()
      }}
    >
      <BaseContactCard
        {...card}
        useNewBaseContactCard={useNewBaseContactCard}
        contact={contact}
        pingback={{ ...pingback }}
        parentComponent="outRelCard"
        lockStyleType={lockStyleType}
        lockStyleText={lockStyleText}
        onClickCard={press}
        getOperationView={
          <Operation>
            {offersContact ? (
              <FastContact accessibilityLabel="极速联系" pressThrottle={500} onPress={openFastContact}>
                <Image source={fastContact} resizeMode="stretch" style={size} />
              </FastContact>
            ) : null}
            <LockStyleBadge type="lock" config={lock_style} />
          </Operation>
        }
      />
    </ExposureTracker>
  )
}
