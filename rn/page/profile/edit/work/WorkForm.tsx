/*
 * Draws the shared page for editing a job and decides when a save may begin. Callers supply the
 * description and tag rows, and perhaps a guide with its own button, check and follow-up; the job
 * and its handlers come in through the form props. A tap on save runs the check, then lets the
 * question about ongoing jobs step in, and only then hands over to form.onDone. The popup at the
 * end takes its visibility, its jobs and its answer from the same ongoing object that held the
 * save back.
 */
import { isEmptyObject } from 'es-toolkit'
import { type ComponentType, useEffect } from 'react'
import { Button } from '@/components/button/Button'
import { PopupModal } from '@/components/overlay/PopupModal'
import { isSameId } from '@/core/util/isSameId'
import { toDate } from '@/core/util/months'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { BadInputInterceptType } from '@/page/profile/edit/badInput'
import { checkFun } from '@/page/profile/edit/check/checkFun'
import { EditorPage } from '@/page/profile/edit/editor/EditorPage'
import type { AfterSave } from '@/page/profile/edit/editor/saveEdited'
import { GuideHeading } from '@/page/profile/edit/form/GuideHeading'
import { froms } from '@/page/profile/edit/store/froms'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'
import { Reminder } from '@/page/profile/edit/work/Reminder'
import { SoFarExpPopup } from '@/page/profile/edit/work/SoFarExpPopup'
import { SwitchRow } from '@/page/profile/edit/work/SwitchRow'
import { useOngoingJobs } from '@/page/profile/edit/work/useOngoingJobs'
import { WorkRows } from '@/page/profile/edit/work/WorkRows'
import { updateWorkExpSavePing, updateWorkExpShowPing } from '@/page/profile/edit/work/workExpPings'

const { Company, Position, WorkDepartment, WorkDesc } = BadInputInterceptType

interface Props extends WorkFormProps {
  /** The rows by which the forms differ. */
  Description: ComponentType<WorkFormProps>
  Tags: ComponentType<WorkFormProps>
  /** Records that the form shows. */
  begin?: (form: WorkFormProps) => void
  /** A guide checks the job in its own way, and leads on. */
  guided?: { buttonText: string; check: () => boolean; afterSave: AfterSave }
}

/** What all forms of a job have in common. */
export function WorkForm({ Description, Tags, begin, guided, ...form }: Props) {
  const { exp, oldExp, myInfo, status, isNewExp, editor, ping } = form
  // Makes no check itself, so whoever calls it must have checked the job. The null stands where
  // WorkStepForm passes its check: here that has already run in onSavePress.
  const save = () => {
    updateWorkExpSavePing({ req: editor.page.req })
    ping('edit_work_exp.save.click', { fr: editor.route.fr })
    form.onDone(true, null, guided?.afterSave)
  }
  const ongoing = useOngoingJobs(form, save)

  // Runs on mount. The event wrapper lets the effect below keep an empty dependency list and still
  // reach the current props.
  const start = useEffectEvent(() => {
    form.initNeedCheckList([Company, Position, WorkDepartment, WorkDesc])
    updateWorkExpShowPing({ req: editor.page.req })
    begin?.(form)
  })
  useEffect(() => start(), [])

  const isOwner = froms.renderOwnerProfileFrom.includes(editor.route.from ?? '')
  // Only the first job counts for the reminder: a new job gets it when there is no job yet, an
  // existing one when it is that first job and poor.
  const [first] = myInfo.work_exp ?? []
  // A first job with both dates but two tags is poor, with three tags it is not; a missing date
  // makes it poor whatever the tags.
  const isPoor = !first || (first.tags ?? []).length < 3 || !first.start_date || !first.end_date
  // Before the own record has come, nothing is known of the other jobs.
  const isReminded = isOwner && !isEmptyObject(myInfo) && (isNewExp ? !first : isSameId(first?.id, exp.id) && isPoor)
  // Sent when the reminder turns visible, not on each render. If it goes and comes back, the ping
  // is sent again.
  const remind = useEffectEvent(() => ping('edit_work_exp.top.infl_remind.show', { remind_page: isNewExp }))
  useEffect(() => {
    if (isReminded) remind()
  }, [isReminded])

  const endNoCurrent = editor.isSet('endNoCurrent')
  const check = () => {
    const { setNeedCheckFull, getSelectedTags } = form
    // With endNoCurrent set, an end date equal to toDate is checked as if it were empty. Only this
    // copy changes; exp keeps its value.
    const end_date = endNoCurrent && exp.end_date === toDate ? '' : exp.end_date
    // Asks for the full check even on the first tap, when the form's own needCheckFull may still
    // be false.
    const checked = {
      exp: { ...exp, end_date },
      needCheckFull: true,
      hidesTags: form.isHideWorkExpTag,
      setNeedCheckFull,
      ping,
      getSelectedTags,
    }
    return checkFun(checked, undefined, form.isHideDescription ? ['description'] : [])
  }
  // The second tap of a double tap would save behind the popup that the first one has opened.
  const onSavePress = useTapOnce(() => {
    // The order matters: nothing happens before the editor is ready, a failed check ends the tap
    // before the other jobs are asked about, and a true from asks() holds this save back.
    if (editor.isReady && (guided?.check ?? check)() && !ongoing.asks()) save()
  })
  // Also decides about the large button: an empty text, as with any guide, adds it below the rows,
  // labelled by the guide or with 保存.
  const saveText = guided ? '' : form.getTitleBarRightText()
  return (
    <EditorPage
      title="工作经历"
      status={status}
      saveText={saveText}
      onSave={onSavePress}
      isScene={Boolean(guided) || froms.renderSceneGuideFrom.includes(editor.route.from ?? '')}
      route={editor.route}
      onClosePage={form.onClosePage}
      onDelete={oldExp.id ? form.onDeleteV1 : undefined}
      reload={form.reload}
    >
      {isReminded ? <Reminder isNewExp={isNewExp} /> : null}
      <GuideHeading route={editor.route} />
      <WorkRows {...form} endNoCurrent={endNoCurrent} />
      <Description {...form} />
      {form.isHideWorkExpTag ? null : <Tags {...form} />}
      {form.enableCompanyBlock ? (
        <SwitchRow
          title="对该公司屏蔽简历"
          isOn={Boolean(form.companyBlockSwitchOn)}
          onPress={form.toggleCompanyBlockSwitch}
        />
      ) : null}
      {saveText ? null : (
        <Button type="button_xl_block_blue_round" style={{ margin: 20 }} sending={form.isSending} onClick={onSavePress}>
          {guided?.buttonText ?? '保存'}
        </Button>
      )}
      <PopupModal
        visible={ongoing.isShown}
        showTitle={false}
        closable={false}
        footer={null}
        onClose={() => ongoing.answer()}
      >
        <SoFarExpPopup workExps={ongoing.workExps} ping={ping} callback={ongoing.answer} />
      </PopupModal>
    </EditorPage>
  )
}
