import { memo } from 'react'
import { Animated } from 'react-native'
import { showCompanySug, showTitleSug } from '@/components/picker/suggestionPickers'
import { openEditProfession } from '@/core/navigation/openers/openEditProfession'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { getStartDateDefaultSel, showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'
import { FormPickRow } from '@/page/profile/edit/form/FormPickRow'
import type { CareerEntry } from '@/page/profile/register/CareerEntry'
import type { IdentityMotion } from '@/page/profile/register/IdentityMotion'
import type { Identity } from '@/page/profile/register/stepTexts'

interface Props {
  data: CareerEntry
  identity: Identity
  curAnimeModel: IdentityMotion
  saveFirstTime: (month: string) => void
  verifyedFailed: boolean
}

/** By which the pages that answer know this step. */
export const careerSource = 'register_career'

/** A changed field draws its own row alone. */
const Row = memo(FormPickRow)

/** The page hears the names: it keeps them for the identity that is shown. */
const heardByPage = () => {}

/** The job of who works, or has worked. Industry and category come once there is something to guess them from. */
export function CareerForm({ data, identity, curAnimeModel, saveFirstTime, verifyedFailed }: Props) {
  const page = usePageContext()
  const { react_id, auth_info, req } = page
  const { company = '', cid, profession, professionId = '', position = '', lv3_name, lv3_code, first_work_time } = data
  const { firstVisibleFormStyle, secondVisibleFormStyle, professionStyle, positionTypeStyle } = curAnimeModel

  const names = { context: { req }, tmp_auth_info: auth_info }
  const chooseCompany = useEffectEvent(() =>
    showCompanySug(react_id, company, false, false, careerSource, heardByPage, names),
  )
  const choosePosition = useEffectEvent(() => showTitleSug(react_id, position, careerSource, heardByPage, names))
  const chooseProfession = useEffectEvent(() => {
    const chosen = professionId.split(',').map(code => ({ code }))
    openEditProfession(chosen, { source: careerSource, from: careerSource, noStudent: true, company, cid })
  })
  const chooseType = useEffectEvent(() =>
    openRNPage(page, 'PositionTypeChooser', { source: careerSource, current: lv3_code }),
  )
  const chooseFirstTime = useEffectEvent(() => {
    const shown = first_work_time || getStartDateDefaultSel()
    showExpDateYearMonthPicker(react_id, shown, false, false, false, saveFirstTime, '首次工作时间')
  })

  const isMissing = (value?: string) => verifyedFailed && !value
  const isPast = identity === 'resigned'
  return (
    <>
      <Row
        title={isPast ? '最近一家公司' : '公司'}
        holder="公司名称"
        value={company}
        showErrorTip={isMissing(company)}
        style={firstVisibleFormStyle}
        clickItem={chooseCompany}
      />
      {company ? (
        <Animated.View style={professionStyle}>
          <Row
            title="行业"
            holder="请选择"
            value={profession}
            showErrorTip={isMissing(profession)}
            style={secondVisibleFormStyle}
            clickItem={chooseProfession}
          />
        </Animated.View>
      ) : null}
      <Row
        title={isPast ? '最近的职位' : '职位'}
        holder="职位名称"
        value={position}
        showErrorTip={isMissing(position)}
        style={secondVisibleFormStyle}
        clickItem={choosePosition}
      />
      {position ? (
        <Animated.View style={positionTypeStyle}>
          <Row
            title="职位类别"
            holder="请选择"
            value={lv3_name}
            showErrorTip={isMissing(lv3_name)}
            style={secondVisibleFormStyle}
            clickItem={chooseType}
          />
        </Animated.View>
      ) : null}
      <Row
        title="首次工作时间"
        holder="请选择"
        value={first_work_time}
        showErrorTip={isMissing(first_work_time)}
        style={secondVisibleFormStyle}
        clickItem={chooseFirstTime}
      />
    </>
  )
}
