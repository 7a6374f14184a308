import { isIOS } from '@/core/device/isIOS'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { filledText, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

/** What the career membership offers. */
export const readCareerPopUp = record({
  title: filledText,
  desc: filledText,
  img: filledText,
  btn_text: filledText,
  /** What the button opens. */
  url: text,
  popup_id: number,
})

/** An offer as it came. One that says and shows nothing is none. */
export const careerPopUp: Shape<object> = value => {
  const { title, desc, img } = readCareerPopUp(value) ?? {}
  return title || desc || img ? (value as object) : undefined
}

const answer = record({ ret: number, pop_up: careerPopUp })

// None of these fails: without an answer nothing shows.

/** Whether the career membership is offered now: `ret` is 0 then. */
export const ifShowCareerVipDialog = (fields?: object): Promise<Shaped<typeof answer>> =>
  kel_get('member/pop_up/get_career_pop_up', { ...fields, is_ios: Number(isIOS()) })
    .then(readAs(answer))
    .catch(() => ({}))

/** The offer has been seen. */
export const updatePopUpExposure = (fields?: object): Promise<object> =>
  kel_get('member/pop_up/career_pop_up_show', fields).catch(() => ({}))

/** The offer has been taken up. */
export const setPopUpClick = (fields?: object): Promise<object> =>
  kel_get('member/pop_up/career_pop_up_click', fields).catch(() => ({}))
