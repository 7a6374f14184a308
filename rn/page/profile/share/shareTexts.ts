import type { ShareMpConfig } from '@/page/person/data/ProfileBasicData'

const texts: Readonly<Record<string, string>> = {
  '3.1': '想知道前同事都在哪高就？点击看窍门',
  '3.2': '想知道校友们都在哪工作？点击看窍门',
  '3.3': '想找到微信群里更值得认识的人脉？点击看窍门',
  '3.4': '想知道微信群里有没有大佬？点击看窍门',
  '3.5': '加了新朋友不知怎么自我介绍？分享栖栖名片试试吧！',
}

/** For owners who have just brought their card up to date. */
export const cardUpdatedText = '名片更新好了，分享给微信好友看看吧'

const buckets = ['A', 'B', 'C']

export const isInExperiment3 = ({ bucket_exp3 = '' }: ShareMpConfig = {}) => buckets.includes(bucket_exp3)

/** What the tip says to a group; nothing to one that the experiment does not know. */
export const getShareTips1Exp3 = (config: ShareMpConfig | undefined, group = '') =>
  isInExperiment3(config) && Object.hasOwn(texts, group) ? texts[group] : undefined

const events = {
  0: 'profile_mp_share_page_show',
  2: 'profile_share_self_contact_click',
  3: 'profile_share_self_contact_wxgroup_click',
  4: 'profile_share_self_contact_friend_click',
  5: 'profile_share_self_contact_tips1_show',
  6: 'profile_share_self_contact_tips1_click',
  7: 'profile_share_self_contact_tips1_close',
} as const

export type ShareEvent = keyof typeof events

export const getShareEventNameWithType = (type: ShareEvent): string => events[type]
