import { showDialog } from '@/core/message/showDialog'
import { openCreateCard } from '@/core/navigation/openers/openCreateCard'
import { openGuideCompleteUserInfo } from '@/core/navigation/openers/openGuideCompleteUserInfo'

interface Caller {
  mycard?: { status?: number | string }
}

/** The card is there, and lacks something. */
const incomplete = 110

/** Stops who wants to write to somebody before the own profile is complete. */
export default function showCompleteDialog({ mycard }: Caller) {
  const complete = () => {
    if (Number(mycard?.status) === incomplete) {
      openGuideCompleteUserInfo({ from: 'ContactDetailNew_gotoCreateContact' })
    } else openCreateCard({ sceneType: 1 })
  }
  showDialog('提示', '您还未完善资料，完善资料后才能直接联系哦！', [
    { text: '忍痛放弃' },
    { text: '立即完善', onPress: complete },
  ])
}
