import { iconPictures } from '@/components/icon/iconPictures'
import resigned from '@/resource/profile/register/resigned.png'
import resignedNow from '@/resource/profile/register/resignedNow.png'
import student from '@/resource/profile/register/student.png'
import studentNow from '@/resource/profile/register/studentNow.png'
import uploadAvatar from '@/resource/profile/register/uploadAvatar.png'
import working from '@/resource/profile/register/working.png'
import workingNow from '@/resource/profile/register/workingNow.png'

// What the three steps of the sign-up say and show.

interface StepText {
  title: string
  /** In one group of the registration's experiment. */
  ABtitle?: string
  description: string
}

export const HeaderText: Readonly<Record<1 | 2 | 3, StepText>> = {
  1: { title: '设置社区身份', description: '在社区畅所欲言，无须担心泄露隐私' },
  2: { title: '完善职业信息', description: '为你推荐行业热点，发现优质人脉机遇' },
  3: { title: '设置真实身份', ABtitle: '设置个人名片', description: '找工作、找同事、找同行，连接更多人脉' },
}

/** In the order in which they are offered. */
export const IdentityMap = {
  working: { label: '在职', default: working, actived: workingNow },
  resigned: { label: '离职', default: resigned, actived: resignedNow },
  student: { label: '学生', default: student, actived: studentNow },
}

export type Identity = keyof typeof IdentityMap

export const identities = Object.keys(IdentityMap) as Identity[]

/** Loaded before the first of them is chosen. */
export const ProLoadImg = Object.values(IdentityMap).flatMap(({ default: quiet, actived }) => [quiet, actived])

export const uploadAvatarIcon = uploadAvatar
export const changeAvatarIcon = iconPictures.refresh
