/*
 * Builds the press handlers of the job form around one editor. A handler reads the job from
 * editor.state when it is pressed, opens a picker or page, and writes the answer back with
 * updateInfo. Pickers answer through a callback given here, while the industry, major, category
 * and tag pages get no callback and answer by message. Choosing a company or a position can also
 * start a guess, which reads the state that was just written.
 */
import { Keyboard } from 'react-native'
import { showFreelanceTypePicker } from '@/components/picker/choicePickers'
import { showCompanySug, showTitleSug } from '@/components/picker/suggestionPickers'
import { type Choice, hasMajorOrProfession, isGovernment } from '@/core/member/professionPath'
import { toast } from '@/core/message/toast'
import { openEditMajor } from '@/core/navigation/openers/openEditMajor'
import { openEditProfession } from '@/core/navigation/openers/openEditProfession'
import { openRNPage } from '@/core/navigation/openSchema'
import { cmpTimes, isFutureMouth, toDate } from '@/core/util/months'
import { jobForTags } from '@/page/person/tag/jobForTags'
import { getStartDateDefaultSel, showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { heldFor } from '@/page/profile/edit/editor/heldFor'
import { mayGoToReview } from '@/page/profile/edit/editor/mayGoToReview'
import { companyShield } from '@/page/profile/edit/work/companyShield'
import { guessCategory, guessIndustry } from '@/page/profile/edit/work/workGuesses'

/** What the rows of a job's form do. */
export function workFields(editor: ExperienceEditor) {
  const { page, settings, route, isSet, updateInfo, ping } = editor
  const { react_id } = page
  const { source } = settings
  // A function, so that the id is the one at the time of the press; a job without an id is sent as
  // -1.
  const asker = () => ({ from: source, source, parentFrom: route.from, workExpId: editor.state.exp.id || -1 })

  const chooseFreelance = (freelance: number) => {
    const isFreelance = editor.state.exp.freelance === 1
    // Choosing what already holds does nothing. Without this, a job with freelance unset that is
    // answered with 0 would lose its company, since the lines below empty it.
    if (isFreelance === (freelance === 1)) return
    const company = freelance === 1 ? '自由职业' : ''
    updateInfo({ company, cid: 0, freelance, sus_company: heldFor(editor, company) })
  }

  const hideSubMajorGuideTip = () => editor.change({ showSubMajorGuideTip: false })

  return {
    ...companyShield(editor),
    hideSubMajorGuideTip,

    handleCompanyPress() {
      const { exp, myInfo } = editor.state
      showCompanySug(
        react_id,
        exp.sus_company || exp.company || '',
        isGovernment(myInfo.profession2, myInfo.profession as Choice),
        false,
        'edit_work_exp',
        (error, { title, cid }) => {
          if (error) return
          updateInfo({ company: title, cid: cid || 0, freelance: 0, sus_company: heldFor(editor, title) })
          // The update above has to come first, because guessIndustry takes the company and cid
          // from the state. A saved job keeps its industry when its company changes.
          if (editor.isNewExp() && (title || cid)) void guessIndustry(editor)
        },
        {},
        mayGoToReview(exp),
      )
    },

    handlePositionPress() {
      const { exp } = editor.state
      showTitleSug(
        react_id,
        exp.sus_position || exp.position || '',
        'edit_work_exp',
        (error, { title }) => {
          if (error) return
          updateInfo({ position: title, sus_position: heldFor(editor, title) })
          // Runs for saved jobs as well as new ones, and reads the position written just above.
          void guessCategory(editor)
        },
        {},
        mayGoToReview(exp),
      )
    },

    handleFreelance: chooseFreelance,

    handleFreelancePress() {
      showFreelanceTypePicker(react_id, editor.state.exp.freelance, chooseFreelance)
    },

    // Once the member has used the switch, hasToggleSendFeed stops handleEndDatePress from setting
    // sendFeed by the chosen month.
    toggleSendFeed: () => editor.choose({ hasToggleSendFeed: true, sendFeed: !editor.state.sendFeed }),

    handleStartDatePress() {
      Keyboard.dismiss()
      const { start_date } = editor.state.exp
      const take = (month: string) => {
        ping({ ping_type: 'click_start_date_sure' })
        // Read again when a month is taken, not when the picker opens, so the check meets the
        // current value.
        const { end_date } = editor.state.exp
        if (isFutureMouth(month)) return toast('入职时间不能大于当前时间')
        // Only a start later than the end is refused; the same month for both passes. A refused
        // month is not stored.
        if (end_date && cmpTimes(month, end_date) === 1) return toast('入职时间不能大于离职时间')
        updateInfo({ start_date: month })
      }
      const title = route.guideCompleteWorkExpType === 'work_up' ? '开始时间' : undefined
      showExpDateYearMonthPicker(react_id, start_date || getStartDateDefaultSel(), false, false, false, take, title)
    },

    handleEndDatePress() {
      // The end date cannot be changed from here while bindExpToCard is set.
      if (isSet('bindExpToCard')) return
      Keyboard.dismiss()
      const { end_date = '' } = editor.state.exp
      const endNoCurrent = isSet('endNoCurrent')
      const take = (month: string) => {
        ping({ ping_type: 'click_end_date_sure' })
        const { start_date } = editor.state.exp
        // This check comes before sendFeed is touched, so a refused month leaves the switch alone
        // as well.
        if (start_date && cmpTimes(start_date, month) === 1) return toast('离职时间不能小于入职时间')
        // Others may hear of a job that goes on, unless the member has said so or otherwise.
        if (!editor.state.hasToggleSendFeed) editor.change({ sendFeed: month === toDate })
        updateInfo({ end_date: month })
      }
      // A job without an end date opens the picker on toDate, except under endNoCurrent, where the
      // missing value is passed on as it is.
      const shown = endNoCurrent ? end_date : end_date || toDate
      const limits = { disabled: route.limit_end_date === 1 }
      showExpDateYearMonthPicker(react_id, shown, true, !endNoCurrent, false, take, undefined, limits)
    },

    handleProfessionPress() {
      Keyboard.dismiss()
      const { profession, cid, company } = editor.state.exp
      openEditProfession(profession, { ...asker(), noStudent: true, cid, company })
    },

    handleMajorPress() {
      const { profession, major, hasSubMajor = false, company, position, subMajors = [] } = editor.state.exp
      // The major is chosen within an industry, so that has to be there first. Returning here also
      // leaves the sub-major tip on show, as it is hidden only after the page was opened.
      if (!hasMajorOrProfession(profession)) return toast('请先选择行业')
      Keyboard.dismiss()
      openEditMajor(profession, major, {
        ...asker(),
        hasSubMajor,
        openSubMajorPage: true,
        companyName: company,
        position,
        selectSubMajorIds: subMajors.map(({ mj_code }) => mj_code).join(','),
        is_required: 1,
      })
      hideSubMajorGuideTip()
    },

    /** Without a guess a job has no category until the member chooses one. */
    handleCategoryPress() {
      Keyboard.dismiss()
      openRNPage(page, 'PositionTypeChooser', { source, current: editor.state.exp.lv3_code })
    },

    handleChooseTag(from?: string) {
      // Sent before the checks, so a press that ends in a toast is counted too.
      ping({ ping_type: 'click_to_tag_page' })
      const { exp } = editor.state
      // The position is asked for before the category, because choosing one starts guessCategory,
      // which may fill in lv3_code.
      if (!exp.position) return toast('请填写职位名称')
      if (!exp.lv3_code) return toast('请先选择职位类别')
      openRNPage(page, 'SelectTagNew', {
        ...jobForTags(exp, exp.profession, exp.major),
        tags: editor.getSelectedTags().join(','),
        isNewExp: editor.isNewExp(),
        react_id,
        source,
        from,
      })
    },
  }
}
