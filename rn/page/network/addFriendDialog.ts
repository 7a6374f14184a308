/*
 * Shows a dialog of two buttons and records the showing; only the second button opens the profile
 * guide and records that it was chosen.
 */
import { showDialog } from '@/core/message/showDialog'
import { openGuideCompleteUserInfo } from '@/core/navigation/openers/openGuideCompleteUserInfo'
import { ping } from '@/core/tracking/ping'

/** Nobody asks for friends without a profile: it leads there. */
export function addFriendDialog() {
  const complete = () => {
    openGuideCompleteUserInfo({ from: 'add_friend_dialog' })
    ping('analysisFCNCAC')
  }
  showDialog('提示', '您还未完善资料，完善资料后才能直接联系哦！', [
    { text: '忍痛放弃' },
    { text: '立即完善', onPress: complete },
  ])
  ping('analysisFCNCAS')
}
