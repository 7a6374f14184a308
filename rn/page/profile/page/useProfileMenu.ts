/*
 * Builds the title bar's menu from the fetched profile, the relation and the collect and share
 * actions. The hooks all run before the first return, because their order must not change between
 * renders. The cases are then tried in turn: no data or a preview gives an empty menu, then come
 * the own page, wiki users and finally other members.
 */
import type { BarMenuOption } from '@/components/bar/OptionsMenu'
import removeContact from '@/page/network/friend/removeContact'
import handleEditBusinessCard from '@/page/person/card/handleEditBusinessCard'
import { isWikiUser } from '@/page/person/data/ProfileBasicData'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchOther } from '@/page/person/data/useFetchOther'
import handleBlockUser from '@/page/profile/action/handleBlockUser'
import { Profile_open } from '@/page/profile/open/Profile_open'
import { changeFriendLv } from '@/page/profile/relation/changeFriendLv'
import { useCollect } from '@/page/profile/relation/useCollect'
import { useShareContact } from '@/page/profile/relation/useShareContact'

/** What the title bar's menu offers: on the own page what concerns it, on another's what two members do to one another. */
export function useProfileMenu(shareOwnCard: () => void): BarMenuOption[] {
  const { data, mutate } = useFetchBasic()
  const { data: relation } = useFetchOther()
  const collect = useCollect()
  const share = useShareContact()
  if (!data || data.isPreview) return []
  if (data.isMe) {
    // Offered only to owners whose member info is there, so it is spread into the list below.
    const skins = { title: '修改主页背景', callback: () => Profile_open.openChangeSkin(data) }
    const { edit_business_show_red_dot, business_card_edit } = data
    const editCard = () => {
      // The false keeps SWR from fetching again: the dot goes out in the cached profile at once,
      // and this menu renders with show_dot false.
      const callback = () => void mutate(now => now && { ...now, edit_business_show_red_dot: 0 }, false)
      void handleEditBusinessCard({ data, edit_business_show_red_dot, business_card_edit, callback })
    }
    return [
      { title: '编辑名片', show_dot: edit_business_show_red_dot === 1, callback: editCard },
      { title: '分享名片', callback: shareOwnCard },
      { title: '预览我的主页', callback: () => Profile_open.previewMyProfile(data) },
      ...(data.memlist?.mem_info?.member ? [skins] : []),
      { title: '我的二维码', callback: () => Profile_open.openMyQrCode(data) },
    ]
  }
  // Stands after the isMe case, so an own page gets the owner's menu whatever isWikiUser says.
  if (isWikiUser(data)) return [{ title: '分享', callback: share }]

  // Without a card, is_co and dist are undefined: the menu offers 收藏 and leaves out the entries
  // for friends.
  const { card = {} } = data
  // With is_co 1 the entry reads 取消收藏 and calls collect(false); with anything else it reads 收藏 and
  // calls collect(true).
  const isCollected = card.is_co === 1
  // Spread into the menu only when card.dist is 1.
  const ofFriends = [
    { title: '好友级别', callback: () => changeFriendLv(card, relation?.extro_info) },
    { title: '解除好友', callback: () => removeContact(data) },
  ]
  return [
    { title: isCollected ? '取消收藏' : '收藏', callback: () => collect(!isCollected) },
    { title: '分享名片', callback: share },
    { title: '权限设置', callback: () => handleBlockUser(data) },
    ...(card.dist === 1 ? ofFriends : []),
  ]
}
