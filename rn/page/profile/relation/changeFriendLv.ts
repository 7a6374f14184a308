import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { FriendLevelEntry } from '@/core/host/methods/ContactMethods'
import type { ProfileOtherData } from '@/page/person/data/useFetchOther'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** What the host does when an entry is chosen. */
const actions = { nothing: -1, accept: 8, unfriend: 200004, apply: 200022, downgrade: 200023 }

const { nothing, accept, unfriend, apply, downgrade } = actions

/** What two members have asked of one another. */
type Relation = ProfileOtherData['extro_info']

/** What can be done about a friendship of `lv`, by level; 0 ends it. */
function friendLevelMenu(lv: number, { frMeChgHe, frHeChgMe }: Relation = {}) {
  const mine = Number(frMeChgHe?.extra?.lv ?? -1)
  const his = Number(frHeChgMe?.extra?.lv ?? -1)

  const entry = (level: number): FriendLevelEntry => {
    if (lv === level) return { lv: level, t: '当前级别', type: nothing }
    if (lv > level) return { lv: level, t: '降级', type: downgrade }
    if (his === level) return { lv: level, t: '通过申请', type: accept, id: frHeChgMe?.id }
    if (mine === level) return { lv: level, t: '已申请', type: nothing }
    // One request at a time.
    return { lv: level, t: '申请', type: mine > 0 ? nothing : apply }
  }
  return { 0: { t: '解除', type: unfriend }, 1: entry(1), 2: entry(2), 3: entry(3) }
}

/** Lets the host ask how close a friend is to be. */
export function changeFriendLv(person: ContactCardData, relation?: Relation) {
  const { lv } = person
  if (lv) KeltoNative.change_friend_level?.(toJson(person), lv, toJson(friendLevelMenu(Number(lv), relation)))
}
