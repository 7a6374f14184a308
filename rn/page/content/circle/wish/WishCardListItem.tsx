/*
 * Draws one wish on the wall: author and time, the picture with its text, a link to the campaign
 * and the button for blessing. The whole card opens the detail page, while a press on the author
 * or the link is handled there and does not reach the card. As an observer it draws again when the
 * store's isActive changes, which switches the link's text. The two functions below it gather what
 * the opened pages need.
 */
import { observer } from 'mobx-react-lite'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { toast } from '@/core/message/toast'
import { openRNPage } from '@/core/navigation/openSchema'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { WishActivityStore } from '@/page/content/circle/wish/WishActivityStore'
import { WishPicture } from '@/page/content/circle/wish/WishPicture'
import { useWishStore } from '@/page/content/circle/wish/WishStoreContext'
import { GossipWishAction } from '@/page/content/gossip/card/GossipWishAction'
import { openGossipDetailV2 } from '@/page/content/gossip/open/openGossipDetail'
import { openGossipProfile } from '@/page/content/gossip/open/openGossipProfile'
import type { Gossip } from '@/page/record/gossip/Gossip'

/**
 * Only Name may shrink, so a long name is cut off before it pushes the time out of the row.
 */
const { Card, Author, Name, Time, Foot, Link, LinkText } = makeParts(tokens => ({
  Card: touchable({
    gap: 10,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Author: touchable({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Name: text({ flexShrink: 1, fontSize: 14, fontWeight: '600', color: tokens['common-primary'] }),
  Time: text({ fontSize: 12, color: tokens['common-tertiary'] }),
  Foot: view({ flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' }),
  Link: touchable({ justifyContent: 'center', height: 32 }),
  LinkText: text({ fontSize: 13, color: tokens['common-link'] }),
}))

/** A wish on the wall. */
export const WishCardListItem = observer(function WishCardListItem({ card }: { card: Gossip }) {
  const context = usePageContext()
  const store = useWishStore()
  // The store is read at the press, not at rendering, so the page gets the campaign data known by
  // then.
  const openActivity = useTapOnce(() => openWishActivity(context, store))
  const { id: gid, egid, author_info: author, wish_card_data: wish } = card
  return (
    <Card
      activeOpacity={1}
      accessibilityRole="none"
      onPress={() => openGossipDetailV2({ context, gid, egid, data: card })}
    >
      <Author onPress={() => openWishAuthor(context, card)}>
        <Avatar uri={author?.avatar} size={28} shape="round" />
        <Name numberOfLines={1}>{author?.name}</Name>
        <Time>{card.time}</Time>
      </Author>
      <WishPicture cover={wish?.cover} content={card.text} />
      <Foot>
        <Link onPress={openActivity}>
          <LinkText>{store.isActive ? '许愿赢红包 ›' : '活动详情 ›'}</LinkText>
        </Link>
        <GossipWishAction gossip={card} />
      </Foot>
    </Card>
  )
})

function openWishActivity(context: PageContextValue, { activeInfo, isActive }: WishActivityStore) {
  // Without campaign data both times are empty texts.
  const { start_time = '', end_time = '' } = activeInfo ?? {}
  // The value of fr is what WishActivityDetail compares to go back here instead of opening another
  // list; the two must change together. The flag travels as 1 or 0.
  openRNPage(context, 'WishActivityDetail', { fr: 'wish_card_list', start_time, end_time, is_active: isActive ? 1 : 0 })
}

function openWishAuthor({ react_id }: PageContextValue, card: Gossip) {
  const { id, empid, author_info: userInfo, profile_type, is_my_gossip } = card
  // Both ids are needed for the profile; if either is missing or empty the member gets a message
  // and no page opens.
  if (!id || !empid) {
    toast('用户信息有误，无法查看个人主页')
    return
  }
  // The profile expects this field under another name than the card has it.
  const company_circle_can_chat = card.company_circle_can_nickname_chat
  // gid and mpid both take the id of the wish, while empid stands for its author.
  const author = { gid: id, mpid: id, empid, userInfo, profile_type, company_circle_can_chat, is_my_gossip }
  openGossipProfile({ react_id, fr: 0, ...author })
}
