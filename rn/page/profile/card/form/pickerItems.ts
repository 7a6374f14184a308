/*
 * Defines the entries for company, position, industry, direction and place, which are answered
 * elsewhere than in the form. Each `onPress` takes the scope and returns the handler, which
 * records the tap and then opens a picker or a page with what the card holds. Company, position
 * and place get their answer in a callback and write it with `updateInfo`. Industry and direction
 * open pages that are given a `source` made from the form's `react_id`, and no answer comes back
 * through the call itself.
 */
import { showLocationSug } from '@/components/picker/choicePickers'
import { showCompanySug, showDepartmentSug, showSchoolSug, showTitleSug } from '@/components/picker/suggestionPickers'
import { readRoute } from '@/core/config/routeFields'
import {
  type Choice,
  getMajorOrProfession,
  isGovernment,
  isProfessionValid,
  isStudent,
} from '@/core/member/professionPath'
import { toast } from '@/core/message/toast'
import { openEditMajor } from '@/core/navigation/openers/openEditMajor'
import { openEditProfession } from '@/core/navigation/openers/openEditProfession'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { workAreaText } from '@/page/profile/card/cardTexts'
import { placeFromHost } from '@/page/profile/card/editor/places'
import { type FormItem, type FormScope, pingForm } from '@/page/profile/card/form/FormItem'

// Entries whose answer comes from the host or from another page.

const source = 'edit_business_card'

/**
 * For a student the same two fields, `company` and `position`, hold the school and the subject, so
 * titles and pickers have to ask this first.
 */
const isStudying = ({ userInfo }: Pick<FormScope, 'userInfo'>) => isStudent(userInfo.profession2)

export const Company: FormItem = {
  id: 'company',
  title: scope => (isStudying(scope) ? '学校' : '公司'),
  onPress: scope => () => {
    const { userInfo, updateInfo, context, tryToPredictProfessionAndMajor } = scope
    const { react_id, req } = context
    const name = userInfo.company ?? ''
    pingForm(scope, '_company_click')
    if (isStudying(scope)) {
      const take = (
        _error: null,
        {
          title,
          sid,
          school_entry_censor_id,
        }: { title?: string; sid?: number | string; school_entry_censor_id: number | string },
      ) => {
        // The school's `sid` is kept in `cid`, where a company's number stands otherwise;
        // `Position` passes it on when it asks for the departments. An answer without a title
        // changes nothing.
        if (title) updateInfo({ company: title, cid: sid, school_entry_censor_id })
      }
      return showSchoolSug(react_id, name, source, take, null, { req })
    }
    showCompanySug(
      react_id,
      name,
      isGovernment(userInfo.profession2),
      false,
      source,
      (_error, { title, cid }) => {
        if (!title) return
        // Name and number go in one change, so a new name does not stay with the old number; if
        // the answer has none, undefined is passed on.
        updateInfo({ company: title, cid })
        // Reached for workers only, and only after a title was taken: the branch for students has
        // returned before.
        tryToPredictProfessionAndMajor()
      },
      { context },
    )
  },
}

export const Position: FormItem = {
  id: 'position',
  title: scope => (isStudying(scope) ? '专业' : '职位'),
  onPress: scope => () => {
    const { userInfo, updateInfo, context, tryToPredictProfessionAndMajor } = scope
    const { position, cid, company } = userInfo
    const name = position ?? ''
    pingForm(scope, '_position_click')
    if (isStudying(scope)) {
      const take = (_error: null, { title }: { title: string }) => {
        if (title) updateInfo({ position: title })
      }
      // Besides the name, the picker gets the school's number and name, which the card has once
      // `Company` was answered.
      return showDepartmentSug(context.react_id, name, cid, company ?? '', 'edit_education', take, { context })
    }
    showTitleSug(
      context.react_id,
      name,
      source,
      (_error, { title }) => {
        if (!title) return
        updateInfo({ position: title })
        tryToPredictProfessionAndMajor()
      },
      { context },
    )
  },
}

const route = record({ from: text })

/** By which the pages that answer know the form: there may be one on several pages. */
export const formSource = (react_id: string) => `ProfileGiuideCompleteForm_${react_id}`

/**
 * `source` differs from form to form: a `react_id` of '12' gives ProfileGiuideCompleteForm_12.
 * `from` is the same for all of them, and `parentFrom` tells where the form itself was opened
 * from.
 */
const askerOf = ({ context: { req, react_id } }: FormScope) => ({
  from: 'ProfileGiuideCompleteForm',
  parentFrom: readRoute(req, route).from,
  source: formSource(react_id),
})

/** "其他" is no name by itself: the level above it stands there. */
const nameOf = (choice?: Choice) => getMajorOrProfession(choice).name || getMajorOrProfession(choice, true).name || ''

export const Profession: FormItem = {
  id: 'profession',
  title: '行业',
  // While the flag is set, the entry looks empty although `profession2` may still hold a choice.
  // It returns '' and not undefined, because undefined would make `getItemValue` look for a field
  // named `profession`.
  value: ({ userInfo }) => (userInfo.__profession_predict_clear ? '' : nameOf(userInfo.profession2)),
  onPress: scope => () => {
    const { userInfo, updateInfo } = scope
    const isCleared = Boolean(userInfo.__profession_predict_clear)
    pingForm(scope, '_profession_click')
    if (isCleared) updateInfo({ profession2: [] })
    // `userInfo` was read before the update above, so the empty list must be handed over here too;
    // otherwise the page would open with the industry that the form no longer shows.
    openEditProfession(isCleared ? [] : userInfo.profession2, askerOf(scope))
    // Set as soon as the page is opened, whether or not something is chosen there; the condition
    // spares an update that would change nothing.
    if (!userInfo.__user_change_profession) updateInfo({ __user_change_profession: true })
  },
}

export const Major: FormItem = {
  id: 'major',
  title: '职业方向',
  value: ({ userInfo }) => nameOf(userInfo.major2),
  onPress: scope => () => {
    const { userInfo, updateInfo } = scope
    const { profession2, major2 } = userInfo
    pingForm(scope, '_major_click')
    // Either a valid industry or `__profession2_changed` lets the tap through. A refused tap is
    // recorded all the same, but opens no page and leaves `__user_change_major` alone.
    if (!userInfo.__profession2_changed && !isProfessionValid(profession2)) return toast('请先选择行业')
    openEditMajor(profession2, major2, askerOf(scope))
    if (!userInfo.__user_change_major) updateInfo({ __user_change_major: true })
  },
}

export const Location: FormItem = {
  id: 'location',
  title: '地区',
  value: ({ userInfo }) => workAreaText(userInfo, ' '),
  onPress: scope => () => {
    const { userInfo, updateInfo, context } = scope
    const { country_region, province, city } = userInfo
    pingForm(scope, '_location_click')
    showLocationSug(context.react_id, province, city, answer => {
      // The place that the card has now is handed over together with the answer; if no place comes
      // out, the card stays as it is.
      const place = placeFromHost(answer, { country_region, province, city })
      if (place) updateInfo({ ...place })
    })
  },
}
