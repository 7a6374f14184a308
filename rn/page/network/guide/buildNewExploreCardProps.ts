import type { CardProps } from '@/page/network/card/context/CardProps'
import { handleUnlockPress } from '@/page/network/open/handleUnlockPress'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

const from = 'new_explore'
const tagItemStyle = { width: '100%', justifyContent: 'space-between' } as const
const tagItemTextStyle = { flex: 1 }

/** What the list of new people wants of each card. `unread` is the ground of those who were not seen yet. */
export function buildNewExploreCardProps(card: ContactCardData, index: number, unread = '#F3FBF7'): CardProps {
  const needBlur = Boolean(card.judge_work_lock)
  return {
    card,
    index,
    from,
    forbiddenLongPress: true,
    activeText: card.login_tip,
    activeStyle: 'green',
    tagItemStyle,
    tagItemTextStyle,
    mainStyle: card.read_status === 0 ? { borderRadius: 8, backgroundColor: unread } : undefined,
    needBlur,
    needUnlock: !needBlur,
    show_send_msg: !needBlur,
    light_touchable: !needBlur,
    unlockPress: click_type =>
      handleUnlockPress({ uid2: card.ktid, tag_text: '人脉拓展加速', tag_type: 'exp_new', click_type, fr: from }),
  }
}
