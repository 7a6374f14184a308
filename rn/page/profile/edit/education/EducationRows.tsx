/*
 * Lays out the rows for school, degree, subject, time and direction, for the usual form and the
 * step form alike. A value held for review is shown in preference to the plain one. Presses go to
 * handlers from the props, and nothing is changed here. `showDepartment` and `isEduTimeTest`
 * decide whether the subject appears and which kind of date row is drawn.
 */
import { memo } from 'react'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { getEduDegree } from '@/core/member/degrees'
import { getMajorOrProfession } from '@/core/member/professionPath'
import { lacksDirection } from '@/page/profile/edit/education/checkStudies'
import type { EducationFormProps } from '@/page/profile/edit/education/EditEduExpHOC'
import { ExpFormRow } from '@/page/profile/edit/form/ExpFormRow'
import { FormRow } from '@/page/profile/edit/form/FormRow'
import { reviewLine } from '@/page/profile/edit/form/reviewLine'

/**
 * `memo` compares props by identity, so a render is skipped only while the dates, the flag and
 * both handlers stay the same.
 */
const DateRow = memo(ExpFormRow)

/**
 * React elements are immutable, so one can stand under several rows.
 */
const line = <SeparatorLine1 />

/**
 * Takes what stands before the first dash: '2019-09' gives '2019', and a missing month gives an
 * empty string.
 */
const yearOf = (month = '') => month.split('-')[0]

/** Where somebody studied, what, and when. */
export function EducationRows({
  exp,
  oldExp,
  needCheckFull,
  showDepartment,
  isEduTimeTest,
  ...row
}: EducationFormProps) {
  const { school, department, start_date, end_date } = exp
  // '2019-09' and '2023-06' become '2019 - 2023'. The filter drops a missing side, so one date
  // alone is shown without a dash.
  const years = [yearOf(start_date), yearOf(end_date)].filter(Boolean).join(' - ')
  // A school marked by `refill_school` is forced red until it differs from the one in `oldExp`;
  // the subject works the same way. In the direction row an emptied `major2` still wins over
  // `major`, because `??` passes over null and undefined only.
  return (
    <>
      <FormRow
        title="学校"
        valueHint="学校名称"
        value={exp.sus_school || school}
        redCheck={needCheckFull}
        redForce={Boolean(exp.refill_school && school && school === oldExp.school)}
        bottomLine={reviewLine(oldExp.sus_school)}
        onPress={row.handleSchoolPress}
      />
      <FormRow
        title="学历"
        valueHint="请选择"
        value={getEduDegree(exp.degree)}
        redCheck={needCheckFull}
        bottomLine={line}
        onPress={row.handleDegreePress}
      />
      {showDepartment ? (
        <FormRow
          title="专业"
          valueHint="专业名称"
          value={exp.sus_department || department}
          redCheck={needCheckFull}
          redForce={Boolean(exp.refill_department && department && department === oldExp.department)}
          bottomLine={reviewLine(oldExp.sus_department)}
          onPress={row.handleDepartmentPress}
        />
      ) : null}
      {isEduTimeTest ? (
        <DateRow
          title="时间"
          value={start_date}
          value2={end_date}
          valueHint="入学时间"
          valueHint2="毕业时间"
          valueNeedCheckFull={needCheckFull}
          value2NeedCheckFull={needCheckFull}
          onPress={row.handleStartDatePress}
          onPress1={row.handleEndDatePress}
        />
      ) : (
        <FormRow
          title="时间"
          valueHint="请选择"
          value={years}
          redCheck={needCheckFull}
          onPress={row.handleSelectDateRangePress}
        />
      )}
      <SeparatorLine1 />
      <FormRow
        title="关注方向"
        valueHint="请选择"
        value={getMajorOrProfession(exp.major2 ?? exp.major).name}
        redCheck={needCheckFull && lacksDirection(exp)}
        bottomLine={line}
        onPress={row.handleMajorPress}
      />
    </>
  )
}
