/*
 * Asks the server which guide suits a member who has just paid, and builds the content of a dialog
 * with a picture and a button to the member centre.
 */
import type { ImageSourcePropType } from 'react-native'
import { AppConfig } from '@/core/config/AppConfig'
import { number } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { getResourceUri } from '@/core/share/getResourceUri'
import career from '@/resource/member/guide/career.png'
import network from '@/resource/member/guide/network.png'

/**
 * Keyed by the `show_type` of the reply; a type without an entry brings no guide.
 */
const pictures: Partial<Record<number, ImageSourcePropType>> = { 2: network, 3: career }

/** What a member can do now who has just paid. Nothing when there is nothing to say. */
export async function fetchMemberGuide() {
  const reply = await kt_get<{ show_type?: unknown }>('member/pay/success_noti', undefined, AppConfig.online_url)
  // A missing or unreadable type becomes 0, which has no picture, so the function answers null. A
  // type of 2 picks `network`.
  const picture = pictures[number(reply?.show_type) ?? 0]
  if (!picture) return null
  return {
    type: 'img',
    isCustom: true,
    height: 355.77,
    img: getResourceUri({ url: picture }),
    btnText: '进入会员中心',
    targetTitle: '会员中心',
    target: `${AppConfig.node}uh_memlist?tpl=show&fr=contact_detail`,
  }
}
