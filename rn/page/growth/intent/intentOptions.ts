import { shuffle } from 'es-toolkit'
import { AppConfig } from '@/core/config/AppConfig'
import { getResourceUri } from '@/core/share/getResourceUri'
import { appendParams } from '@/core/util/urls'
import community from '@/resource/growth/intent/community.png'
import company from '@/resource/growth/intent/company.png'
import hr from '@/resource/growth/intent/hr.png'
import job from '@/resource/growth/intent/job.png'
import people from '@/resource/growth/intent/people.png'

/** One thing that somebody may want from the app. */
export interface IntentOption {
  icon: string
  option: string
  desc: string
  /** Of the button that leads home, and where it leads, when nothing else is chosen. */
  btnText: string
  schema: string
  checked: boolean
  clickType: string
  pingType: number
  /** The same of the button that leads to a gift. */
  btnVipText?: string
  link?: string
}

const home = (hosttype: number) => `vornkelto://home?hosttype=${hosttype}`
const memberCentre = (fields = {}) => appendParams(`${AppConfig.node}uh_memlist`, { fr: 'new_req', ...fields })

/** What the buttons say and do while the choice names nothing of its own. */
export const defaultButtons = () => ({
  btnText: '进入首页逛逛',
  btnVipText: '领取福利礼包',
  schema: home(101),
  link: memberCentre(),
  clickType: 'other_vip',
})

/** The five things in their order. The variant "6" shuffles them, and counts two of them the other way round. */
export function curSelectOptions(code?: string | number): IntentOption[] {
  const isShuffled = String(code) === '6'
  const row = (
    icon: string,
    option: string,
    desc: string,
    btnText: string,
    hosttype: number,
    clickType: string,
    pingType: number,
  ) => ({ icon, option, desc, btnText, schema: home(hosttype), checked: false, clickType, pingType })
  const rows = [
    row(getResourceUri({ url: job }), '找工作', '名企高薪岗位在线直接沟通', '看看工作机会', 401, 'job', 4),
    row(
      getResourceUri({ url: people }),
      '找人脉',
      '帮你找客户、合作、投资等',
      '去找人',
      6,
      'people',
      isShuffled ? 3 : 5,
    ),
    row(getResourceUri({ url: hr }), '招聘人才', '海量高端人才精准匹配', '去招人', 402, 'hr', isShuffled ? 5 : 3),
    row(
      getResourceUri({ url: community }),
      '玩社区吃瓜爆料',
      '公司点评、选Offer、行业热点',
      '进入社区',
      101,
      'community',
      1,
    ),
    row(
      getResourceUri({ url: company }),
      '与同事匿名讨论',
      '公司同事之间交流的私密场景',
      '进入同事圈',
      700,
      'company',
      2,
    ),
  ]
  return isShuffled ? shuffle(rows) : rows
}

const offers: Record<string, Partial<IntentOption> | undefined> = {
  job: { clickType: 'job_vip', btnVipText: '领取求职礼包', link: memberCentre({ target_mem_id: 12 }) },
  hr: { clickType: 'hr_vip', btnVipText: '领取招聘礼包', link: memberCentre({ target_mem_id: 5 }) },
}

/** The same rows, two of which come with a gift. */
export const offerOptions = (code?: string | number) =>
  curSelectOptions(code).map((row): IntentOption => ({ ...row, ...offers[row.clickType] }))

export const toggled = (options: readonly IntentOption[], index: number) =>
  options.map((option, at) => (at === index ? { ...option, checked: !option.checked } : option))

export const chosenOf = (options: readonly IntentOption[]) => options.filter(({ checked }) => checked)

/** A gift row that is chosen alone leads: buttons and ways are its own. */
export function leadingRow(options: readonly IntentOption[]) {
  const [first, ...others] = chosenOf(options)
  return first && others.length === 0 && ['job_vip', 'hr_vip'].includes(first.clickType) ? first : undefined
}

export function btnInfoOf(options: readonly IntentOption[]) {
  const known = defaultButtons()
  const { btnText, btnVipText, schema, link, clickType } = leadingRow(options) ?? {}
  return {
    btnText: btnText ?? known.btnText,
    btnVipText: btnVipText ?? known.btnVipText,
    schema: schema ?? known.schema,
    link: link ?? known.link,
    clickType: clickType ?? known.clickType,
  }
}

type GuideKind = 'hr' | 'job' | 'other'

/** Whose WeChat guide fits the choice. */
export function guideKindOf(options: readonly IntentOption[]): GuideKind | undefined {
  const kinds = chosenOf(options).map(({ clickType }) => clickType)
  if (kinds.length === 0) return undefined
  return kinds.includes('hr_vip') ? 'hr' : kinds.includes('job_vip') ? 'job' : 'other'
}

/** What the server keeps of the choice. */
export const intentRecord = (uid: string | number | undefined, options: readonly IntentOption[]) => ({
  uid,
  intent_level: '一级意图',
  intent_info: chosenOf(options)
    .map(({ option }) => option)
    .join(','),
  intent_source: '注册',
})

export type IntentRecord = ReturnType<typeof intentRecord>
