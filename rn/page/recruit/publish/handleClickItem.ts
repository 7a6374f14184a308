/*
 * Decides what a tap on a field of the form does. handleClickItem ignores taps while the form is
 * being sent, refuses fields that are fixed once the position exists, and otherwise runs the
 * opener of the field, if there is one. Pickers write their choice to the store themselves. Pages
 * get the current values in their route, which is why lists are turned into text and flags into
 * numbers here.
 */
import { showList } from '@/components/picker/hostPicker'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { openFieldPage } from '@/page/recruit/publish/data/fieldPages'
import { type FieldKey, FORM_FIELDS, type FormField, golden, ordinary } from '@/page/recruit/publish/data/formFields'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import {
  handleClickDegree,
  handleClickJobLevel,
  handleClickSalary,
  handleClickWorkTime,
} from '@/page/recruit/publish/formPickers'

/**
 * An ejid in the route stands for a position that is already there. Without one, needEmptyEjid has
 * no effect and each field can be edited.
 */
export const isEditable = (key: FieldKey, { route }: PublishStore) =>
  !((FORM_FIELDS[key] as FormField).needEmptyEjid && route.ejid)

/**
 * A string passes unchanged, whatever separates its parts; the separator is used for lists and
 * objects only.
 */
const textOf = (list: string | object = '', separator: string) =>
  typeof list === 'string' ? list : Object.values(list).join(separator)

function chooseGold(store: PublishStore) {
  const labels = [golden, ordinary]
  // No choice yet counts as ordinary. A value that is neither label gives -1, which Math.max turns
  // into the first row.
  const index = Math.max(0, labels.indexOf(store.params.gold_select ?? ordinary))
  return showList(store.page.react_id, { title: '职位类型', labels, index }, place =>
    store.set({ gold_select: labels[place] }),
  )
}

/** What a tap on a field opens: a picker, or a page that answers later. */
const openers: Partial<Record<FieldKey, (store: PublishStore) => unknown>> = {
  work_time: handleClickWorkTime,
  degree: handleClickDegree,
  salary_share: handleClickSalary,
  job_level: handleClickJobLevel,
  gold_select: chooseGold,
  company: ({ page, params: { company, cid, is_public }, is_hunter }) =>
    openFieldPage(page, 'PublishCompanyName', { company, cid, is_public, is_hunter: Number(is_hunter) }),
  position: ({ page, params: { position } }) => openFieldPage(page, 'PublishJobName', { position }),
  address: ({ page, params: { province, city, address } }) =>
    openFieldPage(page, 'PublishJobPlace', { province, city, address }),
  description: ({ page, params: { description, position_type } }) =>
    openFieldPage(page, 'PublishJobDescription', { description, position_type: textOf(position_type, ',') }),
  // Text and list end up alike: '双休、有狗' and ['双休', '有狗'] both reach the page as 双休,有狗.
  position_keyword: ({ page, params: { position_keyword, position_type } }) =>
    openFieldPage(page, 'PublishJobHighlights', {
      position_keyword: textOf(position_keyword, ',').replaceAll('、', ','),
      position_type: textOf(position_type, ','),
    }),
  major_new_lv2({ page, route: { ejid }, params, isAllowToModifyInfoFlag }) {
    const { major_code_lv1, major_new, major_keywords, stags } = params
    const fields = { major_code_lv1, major_new, major_keywords, stags }
    openFieldPage(page, 'HiringDirectionPage', { ...fields, ejid, allowEdit: Number(isAllowToModifyInfoFlag) })
  },
  position_type: ({ page, params }) => {
    // The levels a, b and c become a>b>c, from a list as well as from text with commas.
    const current = textOf(params.position_type, ',').replaceAll(',', '>')
    openSchemaThrottle(page, screenRoute('PositionTypeChooser', { showSearch: 1, scene: 'PublishJob', current }))
  },
  industry: ({ page, params: { industry } }) =>
    openSchemaThrottle(page, screenRoute('PublishJobIndustry', { industry })),
}

export function handleClickItem(store: PublishStore, key: FieldKey) {
  // What is chosen now would not be sent.
  if (store.isSending) return
  if (!isEditable(key, store)) toast(`已发布职位不可编辑${FORM_FIELDS[key].label}`)
  else openers[key]?.(store)
}
