/*
 * Shows the rows for school, subject, degree and study dates, and opens the matching picker for
 * each. The rows keep no choice themselves: what is picked goes out as a broadcast, and shows here
 * once the owner passes new `data`. Degree and dates are broadcast by `tell`, while the school and
 * subject pickers get a callback that does nothing, as the page hears their answer itself. The
 * school also bears on other rows, since it is passed on when a subject or a degree is chosen.
 */
import type { ComponentProps } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { showDegreePicker } from '@/components/picker/choicePickers'
import { showDepartmentSug, showSchoolSug, suggestionChosen } from '@/components/picker/suggestionPickers'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { getEduDegree } from '@/core/member/degrees'
import type { EduExp } from '@/core/member/EduExp'
import { showProgressWhenSlow } from '@/core/message/progress'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'
import { studyLimits, usualEnd, usualStart } from '@/page/profile/edit/education/studyDates'
import { RequiredRow } from '@/page/profile/edit/form/RequiredRow'
import { getDegreesBySchoolPromise } from '@/page/profile/edit/save/profileRequests'

/**
 * Taken from the row, so the two cannot drift apart.
 */
type Look = ComponentProps<typeof RequiredRow>['style']

interface Props {
  data: Pick<EduExp, 'school' | 'department' | 'degree' | 'start_date' | 'end_date'>
  /** The form was to be sent: what is empty is marked. */
  verifyedFailed?: boolean
  /** How the rows come into sight. */
  curAnimeModel?: { firstVisibleFormStyle?: Look; secondVisibleFormStyle?: Look }
}

/**
 * The bottom margin lifts the dash from the lower edge, to which `Dates` aligns its children, up
 * between the two dates.
 */
const { Dates, Half, Bar } = makeParts(tokens => ({
  Dates: view({ flexDirection: 'row', alignItems: 'flex-end' }),
  Half: view({ flex: 1 }),
  Bar: view({
    width: 10,
    height: 1,
    marginHorizontal: 8,
    marginBottom: 50,
    backgroundColor: tokens['common-tertiary'],
  }),
}))

/** The page hears every choice in the same way, whether a page or the host's wheels have asked. */
const tell = (sug_type: string) => (data: unknown) =>
  sendNativeBroadcast('broadcast_to_webview', { action: suggestionChosen, data: { sug_type, data } })

const from = 'register_career'
/** The answer comes to the page itself. */
const heardByPage = () => {}

/** What a student who registers is asked for. */
export function RegEduFormRows({ data, verifyedFailed, curAnimeModel = {} }: Props) {
  const { react_id, auth_info, req } = usePageContext()
  const { school = '', department = '', start_date, end_date } = data
  // The text for the row only; the picker below compares the raw `data.degree`.
  const degree = getEduDegree(data.degree)
  const { firstVisibleFormStyle, secondVisibleFormStyle } = curAnimeModel

  const chooseDegree = useEffectEvent(async () => {
    // The degrees on offer depend on the school, so they are asked for at each press and the
    // picker waits for them.
    const degrees = await showProgressWhenSlow(getDegreesBySchoolPromise(school))
    // Labels keep the order of `degrees`, since the picker answers with a position in that list.
    const labels = degrees.map(({ degree_desc }) => degree_desc)
    // With the degree third in the list, this is 2. One not yet chosen, or not offered by this
    // school, gives -1, which `Math.max` turns into 0, so the picker starts at the first label.
    const place = degrees.findIndex(({ degree }) => degree === data.degree)
    showDegreePicker(react_id, labels, Math.max(0, place), chosen => tell('degree')(degrees[chosen]?.degree))
  })
  // An empty date opens the picker at the usual one, but nothing is stored until the member picks.
  // `tell('start_date')` is itself the function that takes the pick.
  const chooseStart = useEffectEvent(() =>
    showExpDateYearMonthPicker(react_id, start_date || usualStart(data), false, false, true, tell('start_date')),
  )
  // Unlike the start, the end is also given the limits of `studyLimits`, worked out at each press.
  const chooseEnd = useEffectEvent(() => {
    const shown = end_date || usualEnd(data)
    showExpDateYearMonthPicker(react_id, shown, true, false, true, tell('end_date'), undefined, studyLimits())
  })
  const chooseSchool = useEffectEvent(() => showSchoolSug(react_id, school, from, heardByPage, auth_info, { req }))
  // The subject is asked for with the school as it stands, even if that is still empty.
  const chooseSubject = useEffectEvent(() =>
    showDepartmentSug(react_id, department, 0, school, from, heardByPage, { tmp_auth_info: auth_info }),
  )
  return (
    <>
      <RequiredRow
        title="学校"
        holder="学校名称"
        value={school}
        isChecked={verifyedFailed}
        style={firstVisibleFormStyle}
        clickItem={chooseSchool}
      />
      <RequiredRow
        title="专业"
        holder="专业名称"
        value={department}
        isChecked={verifyedFailed}
        style={secondVisibleFormStyle}
        clickItem={chooseSubject}
      />
      <RequiredRow
        title="学历"
        value={degree}
        isChecked={verifyedFailed}
        style={secondVisibleFormStyle}
        clickItem={chooseDegree}
      />
      <Dates>
        <Half>
          <RequiredRow
            title="时间"
            holder="入学时间"
            value={start_date}
            isChecked={verifyedFailed}
            miniIcon
            style={secondVisibleFormStyle}
            clickItem={chooseStart}
          />
        </Half>
        <Bar />
        <Half>
          <RequiredRow
            title=""
            holder="毕业时间"
            value={end_date}
            isChecked={verifyedFailed}
            miniIcon
            style={secondVisibleFormStyle}
            clickItem={chooseEnd}
          />
        </Half>
      </Dates>
    </>
  )
}
