/*
 * Describes card rows whose answers are chosen elsewhere: each pairs a reader for the shown text
 * with an action for the tap. Gender and birthday get their answer in a callback and write it to
 * the editor at once. The custom title, phone, industry and direction open another page and write
 * nothing here; industry and direction send along a source by which their answers are recognised.
 */
import dayjs from 'dayjs'
import { showBirthdayPicker, showSexPicker } from '@/components/picker/choicePickers'
import { getYearOld } from '@/core/member/experiences'
import { getMajorOrProfession, hasMajorOrProfession } from '@/core/member/professionPath'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { openEditMajor } from '@/core/navigation/openers/openEditMajor'
import { openEditProfession } from '@/core/navigation/openers/openEditProfession'
import { openSchema, openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import type { CardEditor } from '@/page/profile/card/CardEditor'
import { pingCell } from '@/page/profile/card/editor/pingCell'

// Rows of the card whose answer comes from the host or from another page.

export interface ChosenField {
  title: string
  valueHint?: string
  read: (card: BusinessCard) => string | undefined
  choose: (editor: CardEditor) => void
  /** What a tap shows explains the field too. */
  isExplained?: boolean
}

/**
 * The order matters: the card stores the position plus one, so 1 is 男 and 2 is 女.
 */
const genders = ['男', '女']

export const gender: ChosenField = {
  title: '性别',
  // An unset gender or 0 gives no valid index, hence undefined and an empty row.
  read: card => genders[Number(card.gender) - 1],
  // The picker counts from 0: a stored 2 preselects place 1, and place 1 is stored as 2 again.
  // Without a gender, Math.max keeps the start at 0 instead of -1. updateInfo is taken off the
  // editor here, so it must work without its object.
  choose: ({ page, card, updateInfo }) =>
    showSexPicker(page.react_id, genders, Math.max(0, Number(card.gender ?? 0) - 1), place =>
      updateInfo({ gender: place + 1 }),
    ),
}

const youngest = 18

export const birthday: ChosenField = {
  title: '生日',
  read: card => card.birthday,
  choose(editor) {
    pingCell(editor, 'birthday')
    const before = editor.card.birthday
    showBirthdayPicker(editor.page.react_id, before, date => {
      const age = getYearOld(date ?? undefined)
      // No date, or one from which no age can be told, leaves the card as it is.
      if (!date || age === undefined) return
      // At 17 the toast appears and nothing is stored; exactly 18 passes.
      if (age < youngest) return toast('平台不支持向18周岁以下的用户提供服务，请重新选择生日')
      // The wheels write a zero before the month, records may not.
      if (!before || !dayjs(date).isSame(before, 'day')) editor.updateInfo({ birthday: date })
    })
  },
}

export const customTitle: ChosenField = {
  title: '自定义头衔',
  valueHint: '未设置',
  read: card => card.custom_title,
  choose(editor) {
    pingCell(editor, 'custom_title')
    const { company, position, custom_title } = editor.card
    // Company A and position B suggest "A·B"; with one of them missing the other stands alone,
    // without a dot. It is used only while no custom title is set.
    const usual = [company, position].filter(Boolean).join('·')
    openSchemaThrottle(editor.page, screenRoute('EditCustomTitlePage', { custom_title: custom_title || usual }))
  },
}

export const phone: ChosenField = {
  title: '手机号',
  valueHint: '未绑定',
  read: card => card.mobile,
  isExplained: true,
  choose(editor) {
    pingCell(editor, 'phone')
    const { mobile = '' } = editor.card
    // The number is encoded because a character such as + would otherwise change its meaning in a
    // query.
    const change = () =>
      openSchema(editor.page, `vornkelto://modify_phone?workMode=2&mobile=${encodeURIComponent(mobile)}`)
    // With no number bound there is nothing to explain, so the page opens without the dialog.
    if (!mobile) return change()
    showDialog('', '您已绑定此手机号\n可通过手机号+密码的方式登录栖栖', [
      { text: '我知道了' },
      { text: '修改手机号', onPress: change },
    ])
  },
}

/** By which the pages that answer know this one. */
export const industrySource = 'edit_contact_card'

/**
 * useIndustryAnswers listens under the same source; with another value here the choice would not
 * reach the card.
 */
const asker = { source: industrySource, from: industrySource }

/**
 * The second lookup runs only when the first finds no name.
 */
const nameOf = (choice: BusinessCard['profession2']) =>
  getMajorOrProfession(choice).name || getMajorOrProfession(choice, true).name

export const industry: ChosenField = {
  title: '行业',
  read: card => nameOf(card.profession2),
  choose: ({ card: { profession2, company } }) => openEditProfession(profession2, { ...asker, company }),
}

export const direction: ChosenField = {
  title: '方向',
  read: card => nameOf(card.major2),
  choose({ card: { profession2, major2 } }) {
    // A direction is chosen within an industry, so without one the tap ends in a toast. A changed
    // industry empties major2 in useIndustryAnswers.
    if (!hasMajorOrProfession(profession2)) return toast('请先选择行业')
    openEditMajor(profession2, major2, { ...asker, hasSubMajor: false, openSubMajorPage: false })
  },
}
