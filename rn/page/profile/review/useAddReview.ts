/*
 * Decides where a tap on adding a review leads. It goes by the basic data: a friend with a
 * complete card gets the web form, a friend without one is asked to complete it, and others get a
 * toast.
 */
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { openCreateCard } from '@/core/navigation/openers/openCreateCard'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { useContactDetailPing } from '@/page/person/contact_detail_new_ping'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'

/** Answers what leads to a review of the member: friends write them, once their own card is complete. */
export function useAddReview() {
  const { isMe, card, ta = '', mystatus } = useFetchBasic().data ?? {}
  const ping = useContactDetailPing({ event_name: 'profile_friends_comment_list' })

  const open = () => {
    // Until the card is loaded a tap opens nothing, though the ping below still goes out.
    if (isMe || !card) return
    const name = card.name ?? ''
    if (card.dist !== 1) toast(`请先添加${ta}为好友`)
    else if (mystatus?.status) openNodePage(`contact/add_comment/${card.id}`, {}, { title: `给${name}点评` })
    else {
      showDialog('提示', `给${ta}点评需要完善您的实名资料，是否现在完善?`, [
        { text: '取消' },
        { text: '去完善', onPress: () => openCreateCard({ sceneType: 1 }) },
      ])
    }
  }
  return () => {
    open()
    ping({ ping_type: 'add_comment_click' })
  }
}
