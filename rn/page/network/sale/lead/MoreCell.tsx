/*
 * Renders one row of the "more" sheet and decides what a tap on it does. The server's `type` picks
 * an entry from a table built from the lead's present state, and a type without an entry renders
 * nothing. An entry ends in one of three ways: it closes the sheet and sends the claim, swaps the
 * sheet's content for a question, or closes the sheet and opens something else after it. The sheet
 * itself belongs to the parent, which hands in the setters that these entries call.
 */
import type { ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { MyCard } from '@/core/member/MyCard'
import { afterSheet } from '@/core/message/afterSheet'
import { showDialog } from '@/core/message/showDialog'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { Lead } from '@/page/network/sale/Lead'
import { ClaimQuestion } from '@/page/network/sale/lead/ClaimQuestion'
import { hasOthers } from '@/page/network/sale/lead/poolQuestion'
import {
  addFriend,
  getAddInfo,
  getFollowInfo,
  goToDetail,
  goUhChat,
  hasProfile,
  onFollowAction,
  toIM,
} from '@/page/network/sale/leadActions'
import { wasAsked } from '@/page/record/person/ContactCardData'

/** What an entry does with the sheet that it stands in. */
interface MoreModal {
  changeShowModal?: (isShown: boolean) => void
  changeDestroyWithHide?: (destroys: boolean) => void
  changeModalContentLeve?: (level: 'parent' | 'child') => void
  changeChildModalContentNode?: (node: ReactNode) => void
}

/**
 * The sheet's setters are optional, so they are called with `?.`. Without them an entry still
 * runs, but nothing is closed or swapped.
 */
export interface MoreProps extends MoreModal {
  contact?: Lead
  my_card?: Partial<MyCard>
  from?: string
}

interface Props extends MoreProps {
  type?: string
  show_line?: boolean
}

interface Entry {
  icon: IconKind
  title: string
  run: () => void
}

const { Row, Title } = makeParts(tokens => ({
  Row: touchable(
    { flexDirection: 'row', alignItems: 'center', gap: 12, height: 52, marginHorizontal: 20 },
    { line: { borderBottomWidth: 1, borderBottomColor: tokens['common-border'] } },
  ),
  Title: text({ fontSize: 16, lineHeight: 22, color: tokens['common-primary'] }),
}))

/** One thing that can be done about a lead. An entry that this version does not know is left out. */
export function MoreCell({ type = '', show_line = false, contact = {}, my_card, from, ...modal }: Props) {
  const { changeShowModal, changeModalContentLeve, changeChildModalContentNode } = modal
  const { react_id, auth_info } = usePageContext()
  const { tokens } = useTheme()
  const { id, ktid } = contact
  const is_follow = Boolean(contact.is_follow)

  // Runs only for a lead that is neither claimed nor held by others, so it always claims and never
  // releases. The sheet closes before the reply is there, which leaves a toast to report a failed
  // request.
  const claim = () => {
    changeShowModal?.(false)
    onFollowAction({ uid2: id, is_follow, from }).catch(toast_error_handler)
  }
  // Keeps the sheet open. `MoreControl` shows the child node in place of the list once the level
  // is "child", so both have to be set. The question gets `changeShowModal` to be able to close
  // the sheet.
  const askFirst = () => {
    changeChildModalContentNode?.(<ClaimQuestion contact={contact} from={from} changeShowModal={changeShowModal} />)
    changeModalContentLeve?.('child')
  }
  const askToBeFriends = () => {
    const asked = { u1: auth_info.u, u2: ktid ?? id ?? '', from, auth_info, dialog: { show: showDialog } }
    // Whoever is refused has been told.
    addFriend({ ...asked, options: { mycard: my_card, react_id } }).catch(() => {})
  }
  // Returns the handler instead of running it. The sheet is told to close first and `open` goes
  // through `afterSheet`, so that the new page or dialog does not compete with the sheet.
  const leave = (open: () => void) => () => {
    changeShowModal?.(false)
    afterSheet(open)
  }

  // A release is always asked about, a claim only when others hold the lead: with
  // `total_other_followers` "2" the question comes, with 0 or nothing the claim goes out at once.
  const claimEntry = {
    ...getFollowInfo({ is_follow, cancel_text: '释放' }),
    run: is_follow || hasOthers(contact) ? askFirst : claim,
  }
  // An undefined entry hides its row, as for a lead without a profile or a friend at distance 1.
  // "follow" and "unfollow" share one entry, because the lead's own `is_follow` decides and not
  // the type that was sent.
  const entries: Partial<Record<string, Entry>> = {
    detail: hasProfile(contact)
      ? { icon: 'face', title: '查看资料', run: leave(() => goToDetail(contact, from)) }
      : undefined,
    add_friend:
      contact.dist === 1
        ? undefined
        : { ...getAddInfo(wasAsked(contact) ? 'applied' : 'addfr'), run: leave(askToBeFriends) },
    chat: { icon: 'comment', title: '发消息', run: leave(() => toIM(id, react_id, from)) },
    fast_contact: { icon: 'share', title: '极速联系', run: leave(() => goUhChat(id, from)) },
    phone_invite: { icon: 'bell', title: '电话邀约', run: leave(() => goUhChat(id, from, 1)) },
    follow: claimEntry,
    unfollow: claimEntry,
  }
  const entry = entries[type]
  // Called even when there is no entry, since hooks must run in the same order on every render;
  // hence the `?.`.
  const press = useTapOnce(() => entry?.run())
  return entry ? (
    <Row line={show_line} disabled={type === 'add_friend' && wasAsked(contact)} onPress={press}>
      <IconPicture kind={entry.icon} size={20} color={tokens['common-secondary']} />
      <Title>{entry.title}</Title>
    </Row>
  ) : null
}
