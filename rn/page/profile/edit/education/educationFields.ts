/*
 * Makes the handlers behind the rows of the form. A press reads the entry from `editor.state` and
 * opens a picker or a page; the pickers write their answer back with `updateInfo`, and nothing is
 * sent for saving here. Direction and tags open pages of their own, whose answers are heard
 * through `course` in `EditEduExpHOC`. `isEduTimeTest` governs how the two month handlers prefill
 * and correct dates.
 */
import dayjs from 'dayjs'
import { Keyboard } from 'react-native'
import { showDegreePicker } from '@/components/picker/choicePickers'
import { showDepartmentSug, showSchoolSug } from '@/components/picker/suggestionPickers'
import { toJson } from '@/core/host/Json'
import { DegreeId } from '@/core/member/degrees'
import { isMemberStudent } from '@/core/member/experiences'
import { PROFESSION_CODE_FOR_STUDENT } from '@/core/member/professionPath'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { openEditMajor } from '@/core/navigation/openers/openEditMajor'
import { openRNPage } from '@/core/navigation/openSchema'
import { cmpTimes, toDate } from '@/core/util/months'
import { showExpDateRangePicker, showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { heldFor } from '@/page/profile/edit/editor/heldFor'
import { mayGoToReview } from '@/page/profile/edit/editor/mayGoToReview'
import { bareMonth, studyLimits, usualEnd, usualStart } from '@/page/profile/edit/education/studyDates'
import { getDegreesBySchoolPromise } from '@/page/profile/edit/save/profileRequests'

/** Whether the dates are months that go by the degree, and not only years. */
export const isEduTimeTest = ({ state }: ExperienceEditor) => String(state.variables.edu_time_test ?? '1') !== '0'

/** What the rows of the studies' form do. */
export function educationFields(editor: ExperienceEditor) {
  // `state` is not taken out here: the handlers read `editor.state` when they run, and a copy from
  // this point could be out of date.
  const { page, settings, route, isSet, updateInfo, ping } = editor
  const { react_id } = page
  const { source } = settings

  return {
    handleSchoolPress() {
      const { exp } = editor.state
      // `sus_school` is written after the spread, so nothing in `chosen` can replace it.
      const take = (title: string, chosen: object) =>
        updateInfo({ school: title, ...chosen, sus_school: heldFor(editor, title) })
      showSchoolSug(
        react_id,
        exp.sus_school || exp.school || '',
        'edit_education',
        (error, { title, sid, school_entry_censor_id }) => {
          // An error or an empty title leaves the entry as it was. A school without a `sid` gets
          // 0, so the id of the school chosen before does not stay with the new name.
          if (!error && title) take(title, { sid: sid ?? 0, school_entry_censor_id })
        },
        null,
        { req: page.req },
        mayGoToReview(exp),
      )
    },

    handleDepartmentPress() {
      const { exp } = editor.state
      // The suggestions are looked up with the school, so one must be there first. A name that is
      // still under review is enough.
      if (!exp.school && !exp.sus_school) return toast('请先填写学校')
      showDepartmentSug(
        react_id,
        exp.sus_department || exp.department || '',
        exp.sid,
        exp.school,
        'edit_education',
        (error, { title }) => {
          if (error || !title) return
          updateInfo({ department: title, sus_department: heldFor(editor, title) })
        },
        {},
        mayGoToReview(exp),
      )
    },

    handleMajorPress() {
      Keyboard.dismiss()
      // Opens at the choice that the row shows, `major2` before `major`. An entry without
      // `profession` gets the code for students.
      const { profession = [[{ code: PROFESSION_CODE_FOR_STUDENT }]], major, major2 } = editor.state.exp
      openEditMajor(profession, major2 ?? major, {
        hasSubMajor: false,
        openSubMajorPage: false,
        from: 'editEduHOC',
        parentFrom: route.from,
        source,
      })
    },

    async handleDegreePress() {
      Keyboard.dismiss()
      const { school, degree } = editor.state.exp
      // The choice of degrees depends on the school, so the list is fetched at each press.
      const degrees = await showProgressWhenSlow(getDegreesBySchoolPromise(school))
      if (degrees.length === 0) return toast('学历数据错误')
      const placeOf = (code?: number) => degrees.findIndex(({ degree }) => degree === code)
      const known = placeOf(degree)
      // A degree that is not in the list gives -1. Without a school the picker then starts at
      // `RegularCollege`, say place 3; with a school it stays -1, and `Math.max` below turns it
      // into 0, the first label.
      const place = known < 0 && !school ? placeOf(DegreeId.RegularCollege) : known
      const labels = degrees.map(({ degree_desc }) => degree_desc)
      showDegreePicker(react_id, labels, Math.max(0, place), chosen => {
        // `chosen` is a place in `labels`, which keeps the order of `degrees`. A place outside the
        // list yields no degree and nothing is written; the test against undefined lets a degree
        // of 0 through.
        const { degree } = degrees[chosen] ?? {}
        if (degree === undefined) return
        ping({ ping_type: 'select_degree' })
        updateInfo({ degree })
      })
    },

    handleStartDatePress() {
      Keyboard.dismiss()
      const { exp } = editor.state
      const isTest = isEduTimeTest(editor)
      // The usual start is only a suggestion in the picker; the entry does not change until a
      // month is chosen.
      const shown = exp.start_date || (isTest ? usualStart(exp) : '')
      showExpDateYearMonthPicker(react_id, bareMonth(shown), false, false, true, month => {
        // Read again because the entry may have changed since the picker opened.
        const { exp } = editor.state
        const isLate = isTest && cmpTimes(month, exp.end_date ?? '') === 1
        if (isLate) toast('入学时间不能大于毕业时间')
        // With an end of '2023-06', choosing '2024-09' shows the toast and stores the usual start
        // in its place, so the reversed pair is not kept. Outside the test the month is stored as
        // chosen.
        updateInfo({ start_date: isLate ? usualStart(exp) : month })
      })
    },

    handleEndDatePress() {
      // An entry bound to the card keeps its end date; the press does nothing.
      if (isSet('bindExpToCard')) return
      Keyboard.dismiss()
      const { exp } = editor.state
      const isTest = isEduTimeTest(editor)
      // No end date and the `toDate` value both count as open, and in the test the picker then
      // starts at the usual end.
      const isOpen = !exp.end_date || exp.end_date === toDate
      const shown = isTest && isOpen ? usualEnd(exp) : (exp.end_date ?? '')
      // `limit_end_date` of 1 allows no month before the current one, written without a leading
      // zero, such as '2025-3'. In the test `studyLimits` is spread last, so a limit of the same
      // name from there wins; spreading false adds nothing.
      const limits = {
        minValue: route.limit_end_date === 1 ? dayjs().format('YYYY-M') : undefined,
        ...(isTest && studyLimits()),
      }
      // The counterpart of the check on the start: an end before the start is told and replaced by
      // the usual end.
      const take = (month: string) => {
        const { exp } = editor.state
        const isEarly = isTest && cmpTimes(exp.start_date ?? '', month) === 1
        if (isEarly) toast('毕业时间不能早于入学时间')
        updateInfo({ end_date: isEarly ? usualEnd(exp) : bareMonth(month) })
      }
      showExpDateYearMonthPicker(react_id, shown, true, !isTest, true, take, '毕业时间', limits)
    },

    handleSelectDateRangePress() {
      Keyboard.dismiss()
      const { exp, myInfo } = editor.state
      // Being a student counts only inside the guide flow; elsewhere the range picker is told
      // false.
      const isStudying = editor.isInGuideFlow && isMemberStudent(myInfo)
      const bindExpToCard = isSet('bindExpToCard')
      showExpDateRangePicker(exp.start_date, exp.end_date, bindExpToCard, isStudying, react_id, (start, end) => {
        ping({ ping_type: 'select_date' })
        updateInfo({ start_date: start, end_date: end })
      })
    },

    // The page receives its lists as text: tags joined by commas, codes as JSON, and the student
    // flag as 1 or 0.
    handleChooseTag(from?: string) {
      const { exp, myInfo } = editor.state
      openRNPage(page, 'SelectTag', {
        tags: editor.getSelectedTags().join(','),
        company: exp.company,
        position: exp.position,
        pfs: toJson([[PROFESSION_CODE_FOR_STUDENT]]),
        mjs: toJson([['1901']]),
        edu_add_major: Number(isMemberStudent(myInfo)),
        react_id,
        source,
        from,
      })
    },
  }
}
