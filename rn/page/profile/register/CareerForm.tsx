/*
 * Draws the career step as rows that each open a picker or another page. It keeps nothing itself:
 * values come in through data, and the answers for company, position, industry and category go to
 * the page under careerSource, not through this component. The first working month is the
 * exception and returns directly through saveFirstTime. The industry row needs a company and the
 * category row a position, and both move in with the styles of curAnimeModel.
 */
import { Animated } from 'react-native'
import { showCompanySug, showTitleSug } from '@/components/picker/suggestionPickers'
import { openEditProfession } from '@/core/navigation/openers/openEditProfession'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { getStartDateDefaultSel, showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'
import { RequiredRow } from '@/page/profile/edit/form/RequiredRow'
import type { CareerEntry } from '@/page/profile/register/CareerEntry'
import type { IdentityMotion } from '@/page/profile/register/IdentityMotion'
import type { Identity } from '@/page/profile/register/stepTexts'

interface Props {
  data: CareerEntry
  identity: Identity
  curAnimeModel: IdentityMotion
  /**
   * Handed to the month picker as its callback, so the parent has to store the month for the row
   * to show it.
   */
  saveFirstTime: (month: string) => void
  /**
   * Goes to the rows as isChecked, all of them together; which row is missing something is not
   * decided here.
   */
  verifyedFailed: boolean
}

/** By which the pages that answer know this step. */
export const careerSource = 'register_career'

/** The page hears the names: it keeps them for the identity that is shown. */
const heardByPage = () => {}

/** The job of who works, or has worked. Industry and category come once there is something to guess them from. */
export function CareerForm({ data, identity, curAnimeModel, saveFirstTime, verifyedFailed }: Props) {
  const page = usePageContext()
  const { react_id, auth_info, req } = page
  // Company, industry codes and position default to empty strings, since the code below passes
  // them on or splits them. The others may stay undefined.
  const { company = '', cid, profession, professionId = '', position = '', lv3_name, lv3_code, first_work_time } = data
  const { firstVisibleFormStyle, secondVisibleFormStyle, professionStyle, positionTypeStyle } = curAnimeModel

  // Both name pickers get the same request and authentication details of this page.
  const names = { context: { req }, tmp_auth_info: auth_info }
  const chooseCompany = useEffectEvent(() =>
    showCompanySug(react_id, company, false, false, careerSource, heardByPage, names),
  )
  const choosePosition = useEffectEvent(() => showTitleSug(react_id, position, careerSource, heardByPage, names))
  const chooseProfession = useEffectEvent(() => {
    // The codes are kept as one string with commas, while the chooser wants objects: '1,12'
    // becomes [{ code: '1' }, { code: '12' }].
    const chosen = professionId.split(',').map(code => ({ code }))
    // Company and cid go along with the chosen codes, so the chooser knows which company the
    // industry is for.
    openEditProfession(chosen, { source: careerSource, from: careerSource, noStudent: true, company, cid })
  })
  const chooseType = useEffectEvent(() =>
    openRNPage(page, 'PositionTypeChooser', { source: careerSource, current: lv3_code }),
  )
  const chooseFirstTime = useEffectEvent(() => {
    // The picker opens at the month already chosen, and at the default one when that is missing or
    // empty.
    const shown = first_work_time || getStartDateDefaultSel()
    showExpDateYearMonthPicker(react_id, shown, false, false, false, saveFirstTime, '首次工作时间')
  })

  // Changes the titles only: who has resigned is asked for the latest company and position, with
  // the same fields and pickers behind them.
  const isPast = identity === 'resigned'
  return (
    <>
      <RequiredRow
        title={isPast ? '最近一家公司' : '公司'}
        holder="公司名称"
        value={company}
        isChecked={verifyedFailed}
        style={firstVisibleFormStyle}
        clickItem={chooseCompany}
      />
      {company ? (
        <Animated.View style={professionStyle}>
          <RequiredRow
            title="行业"
            value={profession}
            isChecked={verifyedFailed}
            style={secondVisibleFormStyle}
            clickItem={chooseProfession}
          />
        </Animated.View>
      ) : null}
      <RequiredRow
        title={isPast ? '最近的职位' : '职位'}
        holder="职位名称"
        value={position}
        isChecked={verifyedFailed}
        style={secondVisibleFormStyle}
        clickItem={choosePosition}
      />
      {position ? (
        <Animated.View style={positionTypeStyle}>
          <RequiredRow
            title="职位类别"
            value={lv3_name}
            isChecked={verifyedFailed}
            style={secondVisibleFormStyle}
            clickItem={chooseType}
          />
        </Animated.View>
      ) : null}
      <RequiredRow
        title="首次工作时间"
        value={first_work_time}
        isChecked={verifyedFailed}
        style={secondVisibleFormStyle}
        clickItem={chooseFirstTime}
      />
    </>
  )
}
