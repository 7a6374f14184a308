/*
 * Draws the usual form of a job and decides whether a press on save may go through. The rows draw
 * the same exp and report changes through callbacks of the form, so the values themselves live in
 * the editor around it. Saving passes two gates in order, the check of the fields and the question
 * about other jobs that go on, before onDone takes over. The popup with that question is part of
 * this page and answers to the same ongoing object.
 */
import { useEffect } from 'react'
import { SlideSwitch } from '@/components/choice/SlideSwitch'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { PopupModal } from '@/components/overlay/PopupModal'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { BadInputInterceptType } from '@/page/profile/edit/badInput'
import { checkFun } from '@/page/profile/edit/check/checkFun'
import { WorkContentFields } from '@/page/profile/edit/description/WorkContentFields'
import { EditorPage } from '@/page/profile/edit/editor/EditorPage'
import { mayGoToReview } from '@/page/profile/edit/editor/mayGoToReview'
import { FormRow } from '@/page/profile/edit/form/FormRow'
import { FormValueRow } from '@/page/profile/edit/form/FormValueRow'
import { froms } from '@/page/profile/edit/store/froms'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'
import { SoFarExpPopup } from '@/page/profile/edit/work/SoFarExpPopup'
import { useOngoingJobs } from '@/page/profile/edit/work/useOngoingJobs'
import { WorkRows } from '@/page/profile/edit/work/WorkRows'

const line = <SeparatorLine1 />

const { Company, Position, WorkDepartment, WorkDesc } = BadInputInterceptType

/** The usual form of a job. */
export function EditWorkExpForm(form: WorkFormProps) {
  const { exp, oldExp, myInfo, status, isNewExp, needCheckFull = false, editor, ping } = form
  const chooseTag = useEffectEvent(() => form.handleChooseTag('edit_work_exp'))
  const ongoing = useOngoingJobs(form)

  const begin = useEffectEvent(() => form.initNeedCheckList([Company, Position, WorkDepartment, WorkDesc]))
  // Runs once after the first draw. The effect event lets it use the form's current callback
  // without naming it as a dependency, which would start it again.
  useEffect(() => begin(), [])

  const isOwner = froms.renderOwnerProfileFrom.includes(editor.route('from') ?? '')
  const [first] = myInfo.work_exp ?? []
  // Three tags and both months are enough: a first job with two tags is poor, one with three tags,
  // a start and an end is not.
  const isPoor = !first || (first.tags ?? []).length < 3 || !first.start_date || !first.end_date
  // For a new job the member must have none yet; a stored one must be the first in the list and
  // poor. Others are left out, however little they say.
  const isReminded = isOwner && (isNewExp ? !first : first?.id === exp.id && isPoor)
  const remind = useEffectEvent(() => ping('edit_work_exp.top.infl_remind.show', { remind_page: isNewExp }))
  useEffect(() => {
    // Waits for the member's id, because before the info is there the list of jobs is empty and a
    // new job would pass for the first.
    if (isReminded && myInfo.id) remind()
  }, [isReminded, myInfo.id])

  const pingItem = (item: { type: string }) => ping({ ping_type: 'item_click', ...item })
  const onSavePress = () => {
    const { setNeedCheckFull, getSelectedTags } = form
    // Asks for the full check whatever needCheckFull is now. The setter goes along, and the prop
    // it belongs to is what lets rows such as the tags turn red.
    if (!checkFun({ exp, isStudent: false, needCheckFull: true, setNeedCheckFull, ping, getSelectedTags })) return
    // Comes after the check, so the popup is not shown over a form that fails it. If it asks, this
    // press ends here, and neither the record nor onDone follows.
    if (ongoing.asks()) return
    ping('edit_work_exp.save.click', { fr: editor.route('fr') })
    form.onDone(true, null)
  }
  return (
    <EditorPage
      title="工作经历"
      status={status}
      saveText={form.getTitleBarRightText()}
      onSave={onSavePress}
      onClosePage={form.onClosePage}
      onDelete={oldExp.id ? form.onDeleteV1 : undefined}
      reload={form.reload}
    >
      <WorkRows {...form} endNoCurrent={editor.isSet('endNoCurrent')} />
      <WorkContentFields
        exp={exp}
        oldExp={oldExp}
        description={exp.sus_description || exp.description}
        refill_desc={Boolean(exp.refill_desc)}
        allowSave={mayGoToReview(exp)}
        aiWorkDescriptionWorkExp={form.aiWorkDescriptionWorkExp}
        aiWorkDescriptionEnabled={form.aiWorkDescriptionEnabled}
        needCheckFull={needCheckFull}
        getSelectedTags={form.getSelectedTags}
        updateInfo={form.updateInfo}
        ping={ping}
        pingItem={pingItem}
      />
      <FormRow
        title="技能标签"
        valueHint="请选择"
        value={form.getSelectedTags().join('、')}
        redCheck={needCheckFull && !exp.description}
        bottomLine={line}
        onPress={chooseTag}
      />
      {form.enableCompanyBlock ? (
        <FormValueRow
          title="对该公司屏蔽简历"
          noArrow
          value={
            <SlideSwitch
              accessibilityLabel="对该公司屏蔽简历"
              switchOn={Boolean(form.companyBlockSwitchOn)}
              onPress={form.toggleCompanyBlockSwitch}
              containerStyle={{ alignSelf: 'flex-end' }}
            />
          }
        />
      ) : null}
      <PopupModal visible={ongoing.isShown} showTitle={false} footer={null} onClose={() => ongoing.answer()}>
        <SoFarExpPopup workExps={ongoing.workExps} ping={ping} callback={ongoing.answer} />
      </PopupModal>
    </EditorPage>
  )
}

// Read by the wrapper in EditWorkExpHOC, which passes it to the editor as the form's name.
EditWorkExpForm.pingClassName = 'EditWorkExpForm'
