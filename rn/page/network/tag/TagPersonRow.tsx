/*
 * Draws one person in a list of a tag's people and reports the card as seen. The tag, the member's
 * own card and the shape of the upper edge come from TagPageContext, and the person from the list.
 * The key and render functions belong with the row, so the lists that show such people treat them
 * alike.
 */
import { memo } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { ContactCard } from '@/page/network/card/ContactCard'
import { handleUnlockPress } from '@/page/network/open/handleUnlockPress'
import { useTagPage } from '@/page/network/tag/TagPageContext'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/**
 * Every list that uses this row reports this source, the newcomers and the search results
 * included. What tells them apart is the tag type in the unlock source.
 */
const from = 'network_tag_detail'

/**
 * Clipping is needed for the round corners to show, since the card inside would otherwise paint
 * over them.
 */
const { FirstItemWrap } = makeParts(tokens => ({
  FirstItemWrap: view(
    {
      marginTop: 12,
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      overflow: 'hidden',
      backgroundColor: tokens['bg-card'],
    },
    { is_new_list: { marginTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 } },
  ),
}))

/**
 * Falls back to id only when ktid is null or undefined, and makes text of either, as a list key
 * must be: no ktid and an id of 7 give "7".
 */
export const keyOfTagPerson = ({ ktid, id }: ContactCardData) => String(ktid ?? id)

interface Props {
  item: ContactCardData
  index: number
}

/** A person among those of a tag. */
export const TagPersonRow = memo(function TagPersonRow({ item, index }: Props) {
  // The memo spares a redraw when item and index stay the same, but not when the context value
  // changes. Pages should therefore keep that value stable.
  const { tag, mycard, is_new_list } = useTagPage()
  const { tag_text, tag_type = '' } = tag
  const { ktid, name, one_word_demand, login_tip } = item
  const key = keyOfTagPerson(item)
  const row = (
    <ExposureTracker
      event="network_common_add_friend_card"
      actionType="number"
      extra={{ action: 0, frm: from, is_demand: one_word_demand ? 1 : 0, uid2: ktid, name }}
      exposureKey={key}
      once
      click={false}
      wrap
    >
      <ContactCard
        card={item}
        index={index}
        from={from}
        mycard={mycard}
        exposure_key={key}
        activeStyle="green"
        activeText={login_tip}
        fastContact
        needUnlock
        forbiddenLongPress
        unlockPress={click_type =>
          handleUnlockPress({ uid2: ktid, tag_text, tag_type, click_type, fr: `network_tag_page_${tag_type}` })
        }
      />
    </ExposureTracker>
  )
  // Only the first row carries the top edge of the card. The rest are returned bare and join on
  // below it.
  return index === 0 ? <FirstItemWrap is_new_list={is_new_list}>{row}</FirstItemWrap> : row
})

/**
 * A fixed function outside any component, so a list is not given a new renderer at each render.
 */
export const renderTagPerson = ({ item, index }: ListRenderItemInfo<ContactCardData>) => (
  <TagPersonRow item={item} index={index} />
)
