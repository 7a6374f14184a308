/*
 * Shows positions, cities, salary and, unless left out, industries as rows with an add or change
 * button, and turns taps into updates for the page. State comes in through `stateData` and goes
 * back through `updateStateData`, mostly with the action to report beside it. Positions and
 * industries are chosen on other screens, so adding one changes nothing here; cities and salary
 * come back through callbacks. Unlike the `change` of `HuntIntentionItems`, an update carries the
 * whole `jobWantedSettings`, so it has to spread the current one first.
 */
import type { RefObject } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { Removable } from '@/components/touch/Removable'
import { toast } from '@/core/message/toast'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { ExpectedIndustry, ExpectedPlace, HuntingPreference } from '@/page/job/HuntingPreference'
import type { JobPing } from '@/page/job/jobPing'
import type { LocalSelectDialogHandle } from '@/page/job/preference/LocalSelectDialog'
import type { GetZhaopinConstData, PreferenceState, UpdateStateData } from '@/page/job/preference/PreferenceState'
import { addPlace, placeText } from '@/page/job/preference/places'
import { itemClicked } from '@/page/job/preference/preferencePing'
import {
  industryText,
  mostWishes,
  positionsOf,
  removePosition,
  tooMany,
  unmarked,
} from '@/page/job/preference/preferenceRules'
import { useSalaryChoice } from '@/page/job/preference/useSalaryChoice'
import { WishRow, WishTags } from '@/page/job/preference/WishTags'

interface Props {
  stateData: PreferenceState
  /**
   * Takes the changed fields and, optionally, the action to report. Some calls pass undefined as
   * the first argument, to report a tap that changes nothing yet.
   */
  updateStateData: UpdateStateData
  getZhaopinConstData: GetZhaopinConstData
  /**
   * Without it, a tap on an industry is reported but removes nothing.
   */
  removeExpectIndustry?: (industry: ExpectedIndustry) => void
  ping: JobPing
  localSelectDialogRef?: RefObject<LocalSelectDialogHandle | null>
  /** Nothing is asked about industries. */
  noPreferenceIndustry?: boolean
  style?: StyleProp<ViewStyle>
}

const { Card, Salary } = makeParts(tokens => ({
  Card: view({ borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Salary: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/**
 * Placeholder entry for the industry row while no industry is chosen; it is never written into the
 * wishes.
 */
const any = [{ name: '不限' }]

/** What work a member looks for, row by row. The page holds it, and hears of each change. */
export function HuntingPreferenceItems(props: Props) {
  const { stateData, updateStateData, getZhaopinConstData, removeExpectIndustry, ping, localSelectDialogRef } = props
  const { jobWantedSettings = {}, constData, level3_map_data = {}, hideExpectIndustryEmpty } = stateData
  const { position_info = [], address_info = [], salary_info, p_m_info = [] } = jobWantedSettings
  const page = usePageContext()

  // The limit is checked before the ping, so a refused tap is not reported as an addition and
  // opens no chooser.
  const addPositionType = useTapOnce(() => {
    if (position_info.length >= mostWishes) return toast(`最多选择${mostWishes}个期望职位`)
    ping(itemClicked, { action: 'add_click', type: 'position' })
    openSchema(page, screenRoute('PositionTypeChooser', { scene: 'SetHuntting', showSearch: 1 }))
  })
  const removeType = ({ name }: { name: string }) => {
    // Copies the map without the removed name and leaves the one in the state untouched. From { A:
    // 'x', B: 'y' }, removing A leaves { B: 'y' }.
    const { [name]: _removed, ...level3 } = level3_map_data
    // The position and its entry in the map go out in one update, so the two do not drift apart
    // between renders.
    const change = { jobWantedSettings: removePosition(jobWantedSettings, name), level3_map_data: level3 }
    updateStateData(change, { action: 'remove_click', type: 'position' })
  }
  const positionText = ({ name }: { name: string }) => {
    // The third level is added when it says something new: A with B reads A（B）, while A with A, or
    // with no entry, stays A.
    const found = level3_map_data[name]
    return found && found !== name ? `${name}（${found}）` : name
  }

  // Other wishes may have come while the dialog was open.
  const takePlace = useEffectEvent((place: ExpectedPlace) => {
    const changed: HuntingPreference = { ...jobWantedSettings, address_info: addPlace(unmarked(address_info), place) }
    // Just the cities are handed over, so that too many wishes of another kind cannot block a new
    // city. If a text comes back it is shown, and the longer list is dropped before it reaches the
    // page.
    const text = tooMany({ address_info: changed.address_info })
    if (text) return toast(text)
    updateStateData({ jobWantedSettings: changed })
  })
  // No limit is checked before the dialog opens; `takePlace` does that once a city has been
  // picked.
  const selectPlace = useTapOnce(() => {
    ping(itemClicked, { action: 'add_click', type: 'location' })
    localSelectDialogRef?.current?.show({ onHide: takePlace })
  })
  const removePlace = (place: ExpectedPlace) => {
    // Found by identity, so the tag must hand back the object it was given.
    const left = unmarked(address_info.filter(known => known !== place))
    // `hideAddressEmpty` follows what is left: removing one of two cities gives true, and removing
    // the last gives false.
    const change = {
      jobWantedSettings: { ...jobWantedSettings, address_info: left },
      hideAddressEmpty: left.length > 0,
    }
    updateStateData(change, { action: 'remove_click', type: 'location' })
  }

  // An empty or missing name counts as no salary, and this one value settles the button text, the
  // icon, the reported action and whether a salary is drawn.
  const salary_name = salary_info?.salary_name
  const chooseSalary = useSalaryChoice({
    salary_info,
    constData,
    getZhaopinConstData,
    onChosen: salary_info =>
      updateStateData(
        { jobWantedSettings: { ...jobWantedSettings, salary_info } },
        { action: 'confirm_click', type: 'salary' },
      ),
  })
  // Reports the tap before the choice opens. A confirmed salary is reported separately by
  // `onChosen`, so leaving without choosing still counts as a tap.
  const changeSalary = useTapOnce(() => {
    updateStateData(undefined, { action: salary_name ? 'modify_click' : 'add_click', type: 'salary' })
    chooseSalary()
  })

  const addIndustry = useTapOnce(() => {
    updateStateData(undefined, { action: 'add_click', type: 'pf' })
    // Gives the chooser the codes already picked. Industries with codes 11 and 12 become '11,12';
    // one without a code adds nothing, not even a stray comma.
    const industry = p_m_info.flatMap(({ profession_code_v2 }) => profession_code_v2 ?? []).join(',')
    openSchema(page, screenRoute('PublishJobIndustry', { industry, maxSelect: mostWishes }))
  })
  // Leaves the state alone and passes the industry on, since removing it is up to the page.
  const removeIndustry = (industry: ExpectedIndustry) => {
    ping(itemClicked, { action: 'remove_click', type: 'pf' })
    removeExpectIndustry?.(industry)
  }

  // The industry row has three cases: chosen industries always win, otherwise the 不限 tag is shown,
  // and once that tag is removed the row stays empty. Removing it sets `hideExpectIndustryEmpty`
  // and does not touch the wishes.
  return (
    <Removable items={[...position_info, ...address_info, ...p_m_info]}>
      <Card style={props.style}>
        <WishRow title="期望职位" operation="添加" icon="plus" onOperate={addPositionType}>
          <WishTags entries={positionsOf(jobWantedSettings)} textOf={positionText} onRemove={removeType} />
        </WishRow>
        <WishRow title="期望城市" operation="添加" icon="plus" onOperate={selectPlace}>
          <WishTags entries={address_info} textOf={placeText} onRemove={removePlace} />
        </WishRow>
        <WishRow
          title="期望薪资"
          operation={salary_name ? '修改' : '添加'}
          icon={salary_name ? 'exchange' : 'plus'}
          onOperate={changeSalary}
        >
          {salary_name ? <Salary>{salary_name}</Salary> : null}
        </WishRow>
        {props.noPreferenceIndustry ? null : (
          <WishRow title="期望行业" operation="添加" icon="plus" onOperate={addIndustry}>
            {p_m_info.length > 0 ? (
              <WishTags entries={p_m_info} textOf={industryText} onRemove={removeIndustry} />
            ) : hideExpectIndustryEmpty ? null : (
              <WishTags
                entries={any}
                textOf={({ name }) => name}
                onRemove={() => updateStateData({ hideExpectIndustryEmpty: true })}
              />
            )}
          </WishRow>
        )}
      </Card>
    </Removable>
  )
}
