/*
 * Draws the rows that tell where, as what and when somebody worked. The values come from exp and
 * taps go to the handlers in the props, so no row here holds state of its own. CompanyRow,
 * IndustryRow and WorkDatesRow can be used alone, and WorkRows places them between its other rows.
 * Where a text has a sus_ twin, the twin is shown first. oldExp serves for comparison: it tells
 * whether a refused text is still unchanged.
 */
import { memo } from 'react'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { getMajorOrProfession } from '@/core/member/professionPath'
import { mayGoToReview } from '@/page/profile/edit/editor/mayGoToReview'
import { ExpFormRow } from '@/page/profile/edit/form/ExpFormRow'
import { FormRow } from '@/page/profile/edit/form/FormRow'
import { reviewLine } from '@/page/profile/edit/form/reviewLine'
import { DepartmentRow } from '@/page/profile/edit/work/DepartmentRow'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'
import { SwitchRow } from '@/page/profile/edit/work/SwitchRow'

/**
 * Memoised, so the row is not drawn again while its props stay the same; that helps only if the
 * handlers keep their identity between renders.
 */
const DateRow = memo(ExpFormRow)

/**
 * One element shared by several rows, so the prop is identical from render to render.
 */
const line = <SeparatorLine1 />

/**
 * The part of the form's props that the rows use. A sendFeed left undefined hides the feed switch,
 * while false shows it switched off.
 */
type Props = Pick<
  WorkFormProps,
  | 'exp'
  | 'oldExp'
  | 'needCheckFull'
  | 'toggleSendFeed'
  | 'updateInfo'
  | 'handleCompanyPress'
  | 'handleFreelancePress'
  | 'handleProfessionPress'
  | 'handlePositionPress'
  | 'handleCategoryPress'
  | 'handleMajorPress'
  | 'handleStartDatePress'
  | 'handleEndDatePress'
> & { sendFeed?: unknown; endNoCurrent?: boolean }

/**
 * Gives a row the job, the check flag and just the props it names, so that it can be placed
 * without the whole set of handlers.
 */
type RowProps<Handler extends keyof WorkFormProps> = Pick<WorkFormProps, 'exp' | 'needCheckFull' | Handler>

/**
 * Forced red while a flagged company still has its old name: with "A" in both exp and oldExp it is
 * red, after a change to "B" it is not. An empty name is never forced red; that case is left to
 * redCheck.
 */
export const CompanyRow = ({
  exp,
  oldExp,
  needCheckFull,
  handleCompanyPress,
}: RowProps<'oldExp' | 'handleCompanyPress'>) => (
  <FormRow
    title="公司"
    valueHint="公司/单位名称"
    value={exp.sus_company || exp.company}
    redCheck={needCheckFull}
    redForce={Boolean(exp.refill_company && exp.company && exp.company === oldExp.company)}
    bottomLine={reviewLine(oldExp.sus_company)}
    onPress={handleCompanyPress}
  />
)

/**
 * Looks the name up twice: the second lookup, with true, counts only when the first gives no name.
 */
export const IndustryRow = ({ exp, needCheckFull, handleProfessionPress }: RowProps<'handleProfessionPress'>) => (
  <FormRow
    title="行业"
    valueHint="请选择"
    value={getMajorOrProfession(exp.profession).name || getMajorOrProfession(exp.profession, true).name}
    redCheck={needCheckFull}
    bottomLine={line}
    onPress={handleProfessionPress}
  />
)

export const WorkDatesRow = ({
  exp,
  needCheckFull,
  endNoCurrent,
  ...row
}: RowProps<'handleStartDatePress' | 'handleEndDatePress'> & { endNoCurrent?: boolean }) => (
  <>
    <DateRow
      title="时间"
      value={exp.start_date}
      value2={exp.end_date}
      valueHint="入职时间"
      valueHint2="离职时间"
      valueNeedCheckFull={needCheckFull}
      value2NeedCheckFull={needCheckFull}
      endNoCurrent={endNoCurrent}
      onPress={row.handleStartDatePress}
      onPress1={row.handleEndDatePress}
    />
    <SeparatorLine1 />
  </>
)

/** Where somebody worked, as what, and when. */
export function WorkRows({ sendFeed, ...row }: Props) {
  const { exp, oldExp, needCheckFull } = row
  // The rule of CompanyRow for two more fields. Editing the text clears the mark, and typing the
  // old text again brings it back while the flag stands.
  const isRefused = (flag: unknown, field: 'position' | 'department') =>
    Boolean(flag && exp[field] && exp[field] === oldExp[field])
  // Empty parts are dropped, so no stray separator shows: major A with sub-major B gives "A · B",
  // A alone gives "A", neither gives an empty string. Sub-majors after the first are not shown.
  const direction = [getMajorOrProfession(exp.major).name, exp.subMajors?.[0]?.tag_name].filter(Boolean).join(' · ')
  return (
    <>
      <CompanyRow {...row} />
      <FormRow
        title="职业状态"
        value={exp.freelance === 1 ? '自由职业' : '全职/兼职/实习'}
        bottomLine={line}
        onPress={row.handleFreelancePress}
      />
      <IndustryRow {...row} />
      <FormRow
        title="职位"
        valueHint="职位名称"
        value={exp.sus_position || exp.position}
        redCheck={needCheckFull}
        redForce={isRefused(exp.refill_position, 'position')}
        bottomLine={reviewLine(oldExp.sus_position)}
        onPress={row.handlePositionPress}
      />
      <FormRow
        title="职位类别"
        valueHint="请选择"
        value={exp.lv3_name}
        redCheck={needCheckFull}
        bottomLine={line}
        onPress={row.handleCategoryPress}
      />
      <DepartmentRow
        department={exp.sus_department || exp.department}
        isRefused={isRefused(exp.refill_department, 'department')}
        held={oldExp.sus_department}
        allowSave={mayGoToReview(exp)}
        updateInfo={row.updateInfo}
      />
      <FormRow title="方向" valueHint="请选择" value={direction} bottomLine={line} onPress={row.handleMajorPress} />
      <WorkDatesRow {...row} />
      {sendFeed === undefined ? null : (
        <>
          <SwitchRow title="同步到动态" isOn={Boolean(sendFeed)} onPress={row.toggleSendFeed} />
          <SeparatorLine1 />
        </>
      )}
    </>
  )
}
