import { isEqual, uniq } from 'es-toolkit'
import { type Choice, getProfessionOrMajorIds, isGovernment, isStudent, pathOf } from '@/core/member/professionPath'
import { toast } from '@/core/message/toast'
import { emailRegex } from '@/core/util/emailRegex'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { identityText, shortIdentityText, workAreaText } from '@/page/profile/card/cardTexts'
import { BadInputInterceptType, InfoParamToRefillMap, type InterceptType } from '@/page/profile/edit/badInput'

// What a card lacks, and what has changed on it. Each check answers its texts: who calls it shows the first one.

const allowed = /^[\u4e00-\u9fa5a-z\s\-·]*$/i

/** Why a name will not do. */
export function faultOfName(name: string) {
  if (name.trim().length < 2) return '请至少输入2个汉字或英文字母'
  const isMixed = /[\u4e00-\u9fa5]/.test(name) && /[a-z]/i.test(name)
  return allowed.test(name) && !isMixed ? undefined : '姓名字段填写格式有误，请修改后提交～'
}

function identityHint({ profession2 }: BusinessCard) {
  if (isStudent(profession2)) return '点击输入当前学校和专业'
  return isGovernment(profession2) ? '点击输入当前单位和职务' : '点击输入当前公司和职位'
}

/** Of the whole card. For a résumé it needs neither identity nor place. */
export function faultsOfCard(card: BusinessCard, loaded: BusinessCard, isForResume = false): string[] {
  if (!card.figure) return ['请上传头像']
  if (!card.gender) return ['请选择性别']
  return [
    !card.realname && '请输入姓名',
    !isForResume && !identityText(card, loaded) && identityHint(card),
    !isForResume && !workAreaText(card) && '请选择工作地区',
    card.email && !emailRegex.test(card.email) && '请填写有效邮箱地址',
  ].filter(text => typeof text === 'string' && text !== '') as string[]
}

/** Of the few fields that the community asks for: the first alone. */
export function faultsOfShortCard(card: BusinessCard, loaded: BusinessCard): string[] {
  if (!card.figure) return ['请上传头像']
  if (!card.realname?.trim()) return ['请输入姓名']
  if (!shortIdentityText(card, loaded)) return ['请补充当前身份']
  return workAreaText(card) ? [] : ['请补充工作地区']
}

const required = [
  'realname',
  'gender',
  'company',
  'country_region',
  'position',
  'province',
  'city',
  'address',
  'email',
] as const satisfies (keyof BusinessCard)[]

/** Records say nothing in several ways, and a number as text. */
const textOf = (value: unknown) => String(value ?? '')

export const isRequiredChanged = (card: BusinessCard, loaded: BusinessCard) =>
  required.some(field => textOf(card[field]) !== textOf(loaded[field])) ||
  getProfessionOrMajorIds(card.profession2) !== getProfessionOrMajorIds(loaded.profession2) ||
  getProfessionOrMajorIds(card.major2) !== getProfessionOrMajorIds(loaded.major2)

const tagsOf = ({ skills = [], job_tags = [] }: BusinessCard) => new Set([...skills, ...job_tags])

/** Fields that the card shows, but other pages change. */
export const isChangedElsewhere = (card: BusinessCard, loaded: BusinessCard) =>
  card.mobile !== loaded.mobile || card.avatar !== loaded.avatar || !isEqual(tagsOf(card), tagsOf(loaded))

const { Realname, Address, Headline } = BadInputInterceptType
const judgedFields = { [Realname]: 'realname', [Address]: 'address', [Headline]: 'headline' } as const

/** What the server judges of a card. */
export const judgedOfCard: readonly InterceptType[] = [Realname, Address, Headline]

/** The fields that it need not ask about again: those that have changed, and those of an earlier attempt. */
export const passListOf = (card: BusinessCard, loaded: BusinessCard, before: readonly string[] = []) =>
  uniq([
    ...Object.entries(judgedFields).flatMap(([type, field]) => (card[field] === loaded[field] ? [] : type)),
    ...before,
  ])

/** The server has refused the value, and the member has not changed it yet. */
export function isRefused(card: BusinessCard, loaded: BusinessCard, field: 'realname' | 'address' | 'headline') {
  const refill = InfoParamToRefillMap[field] as keyof BusinessCard
  return Boolean(card[field] && card[refill] && card[field] === loaded[field])
}

/** Takes the marks off the values that others have replaced: nobody has refused those. */
export const unmarkReplaced = (now: BusinessCard, before: BusinessCard): BusinessCard =>
  Object.fromEntries(
    Object.entries(InfoParamToRefillMap)
      .filter(([field]) => field in now && Reflect.get(now, field) !== Reflect.get(before, field))
      .map(([, mark]) => [mark, false]),
  )

/** A card as the forms have it that ask for one field after the other. */
export interface AskedCard extends BusinessCard {
  isStudent?: boolean | null
  school?: string
  degree?: number | string | null
}

/** "其他" is no answer by itself, but the level above it is one. */
const isNamed = (choice?: Choice) => pathOf(choice).some(({ name }) => name && name !== '其他')

const asked: Record<string, [isMissing: (card: AskedCard) => boolean, text: string]> = {
  avatar: [({ figure, avatar }) => !figure || !avatar, '请上传头像'],
  realname: [({ realname }) => !realname, '请填写姓名'],
  isStudent: [card => card.isStudent === null, '请选择身份状态'],
  company: [({ company }) => !company, '请选择公司'],
  position: [({ position }) => !position, '请选择职位'],
  profession: [({ profession2 }) => !isNamed(profession2), '请选择行业'],
  major: [({ major2 }) => !isNamed(major2), '请选择职位类型'],
  location: [({ province, city }) => !province || !city, '请选择地区'],
  school: [({ school }) => !school, '请选择学校'],
  degree: [({ degree }) => !degree && degree !== 0, '请选择学位'],
}

interface Asking {
  data: AskedCard
  /** The member has tried to save: from then on a gap is told. */
  hasClickSave?: boolean
  ping?: (fields: { ping_type: string; errorItem: string; errorTip: string }) => void
}

/** Whether the card has all these fields, asked for in this order. */
export function checkCardFields(fields: readonly string[], { data, hasClickSave, ping }: Asking) {
  const errorItem = fields.find(field => asked[field]?.[0](data))
  const errorTip = errorItem && asked[errorItem]?.[1]
  if (!errorItem || !errorTip) return true
  ping?.({ ping_type: 'save_check_fail', errorItem, errorTip })
  if (hasClickSave) toast(errorTip)
  return false
}
