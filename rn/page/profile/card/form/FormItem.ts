import { isValidElement, type ReactElement } from 'react'
import type { EduExp } from '@/core/member/EduExp'
import type { WorkExp } from '@/core/member/WorkExp'
import type { PageContextValue } from '@/core/page/PageContext'
import { pingEvent } from '@/core/tracking/ping'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { InfoParamToRefillMap } from '@/page/profile/edit/badInput'

/** Where a form stands. */
export interface FormParams {
  /** The page of the registration, from 1 on. */
  regPage?: number
  registerForm?: boolean
  /** The job, or the studies, that the header of the registration tells of. */
  exp?: WorkExp & EduExp
}

/** What an entry reads, and how it changes the card. */
export interface FormScope {
  userInfo: BusinessCard
  /** As it was loaded. */
  oldUserInfo: BusinessCard
  updateInfo: (fields: BusinessCard) => void
  /** The member, where the record that is edited is another one. */
  myInfo?: BusinessCard
  context: PageContextValue
  pingPage?: string
  /** The names of the form's records begin with it. */
  pingV2EventNamePre?: string
  params?: FormParams
}

export interface PressScope extends FormScope {
  tryToPredictProfessionAndMajor: () => void
}

export interface RenderScope extends FormScope {
  req: PageContextValue['req']
  /** A save was tried: what is empty stands out. */
  saveClicked?: boolean
}

type Value = string | ReactElement | null | undefined
type Titled = Pick<FormScope, 'userInfo' | 'oldUserInfo'>

/** One entry of a form. */
export interface FormItem {
  /** The card's field that is shown where there is no `value`. */
  id?: string
  title?: string | ((scope: Titled) => string)
  value?: Value | ((scope: FormScope) => Value)
  /** Makes what a tap does. */
  onPress?: (scope: PressScope) => () => void
  /** Draws the whole entry. */
  render?: (scope: RenderScope) => ReactElement | null
  /** Why the entry cannot stay as it is, or null. */
  validator?: (item: FormItem, scope: Pick<FormScope, 'userInfo'>, extra?: unknown) => string | null
  /** That is told as a toast. */
  show_toast?: boolean
  noArrow?: boolean
  useRegisterStyle?: boolean
  forceRed?: (scope: Titled) => boolean
}

/** Elements between the entries are drawn as they are, and lack nothing. */
export type FormPart = FormItem | ReactElement

export const isEntry = (part: FormPart): part is FormItem => !isValidElement(part)

// biome-ignore lint/complexity/noBannedTypes: whatever can be called
export const isFunction = (value: unknown): value is Function => typeof value === 'function'

export const getItemTitle = ({ title }: FormItem, scope: Titled) =>
  (typeof title === 'function' ? title(scope) : title) ?? ''

export function getItemValue({ id, value }: FormItem, scope: FormScope): Value {
  const shown = typeof value === 'function' ? value(scope) : value
  if (shown !== undefined || !id) return shown
  const field: unknown = Reflect.get(scope.userInfo, id)
  return typeof field === 'number' ? String(field) : (field as Value)
}

/** The server has refused the value, and the member has not changed it yet. */
export function getForceRedStatus({ id = '' }: FormItem, { userInfo, oldUserInfo }: Titled) {
  const flag = InfoParamToRefillMap[id]
  const loaded: unknown = Reflect.get(oldUserInfo, id)
  return Boolean(flag && Reflect.get(userInfo, flag) && loaded && loaded === Reflect.get(userInfo, id))
}

export const pingForm = ({ context, pingV2EventNamePre = '' }: FormScope, suffix: string, fields?: object) =>
  pingEvent(context, pingV2EventNamePre + suffix, fields)
