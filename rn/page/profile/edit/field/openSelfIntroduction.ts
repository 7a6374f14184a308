/*
 * Picks one of three places for a tap on the self-introduction, then reports the tap.
 * `showAddModal` is asked first, so it wins even on the member's own page; after it `isMe` parts
 * the editor from the page that only shows the text. The ping follows in all three cases.
 */
import { toJson } from '@/core/host/Json'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import { UserInputGuideType } from '@/page/profile/edit/field/inputConfig'

interface Introduced {
  data: Pick<ProfileBasicData, 'card' | 'uid' | 'uinfo' | 'isMe'>
  event_name: string
  context: Pick<PageContextValue, 'react_id'>
}

/** Leads from the self-introduction to all of it, and its owner to where it is written. */
export function openSelfIntroduction(
  { showAddModal }: { showAddModal: boolean },
  { data: { card, uid, uinfo, isMe }, event_name, context }: Introduced,
) {
  // Both node pages get the loaded headline as JSON text. It is spread after `title` below, so a
  // `title` put in here would replace theirs.
  const page = { flag: true, data: toJson({ uinfo: { headline: uinfo?.headline } }) }
  if (showAddModal) {
    const query = { input_type: UserInputGuideType.Headline, animation_disabled: 1, transparent: 1 }
    openSchema(context, screenRoute('ProfileInfoInput', query))
  } else if (isMe) openNodePage('contact/edit_self_introduce', {}, { title: '编辑自我介绍', ...page })
  else openNodePage('contact/self_introduce_detail', { uid: card?.encode_ktid || uid }, { title: '自我介绍', ...page })
  contact_detail_new_ping({ event_name, ping_type: 'click_headline', showMore: false })
}
