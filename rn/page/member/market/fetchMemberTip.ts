import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { getResourceUri } from '@/core/share/getResourceUri'
import crown from '@/resource/kit/member/badge1.png'

/** What a search tells a member of the membership. */
interface MemberTip {
  /** Its address, or nothing. */
  icon: string
  /** Marked. */
  text: string
}

const counter = record({ data: number })

const lastTimes = 5
const fewPeople = 10
const mostShown = 999

/** Nothing once it was told often enough, and where nobody was found. */
export async function fetchMemberTip(count: number): Promise<MemberTip | undefined> {
  const reply = await kt_get('member/user_switch_counter', { key_name: 'benefit_Banner' })
  const { data: times = 0 } = counter(reply) ?? {}
  if (times <= 0 || count <= 0) return undefined
  if (times <= lastTimes || count <= fewPeople) return { icon: '', text: '尊敬的会员，已为你打开全部人脉。' }
  const found = count > mostShown ? `${mostShown}+` : count
  return {
    icon: getResourceUri({ url: crown }),
    text: `会员搜索权益，本次为你找到 <dref bf=13 cs=#724804>${found}</dref> 个人脉`,
  }
}
