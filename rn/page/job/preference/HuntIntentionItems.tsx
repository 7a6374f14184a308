/*
 * Asks for a position, places and a salary, and shows what has been chosen so far. The wishes
 * belong to the caller: they come in as `jobWantedSettings`, and each edit goes out through
 * `change`. The three kinds are chosen in different ways: a position on another screen, whose
 * result arrives through `useChosenWishes`, a place in a dialog the caller owns, and a salary
 * through `useSalaryChoice`.
 */
import type { RefObject } from 'react'
import { EntryArrow } from '@/components/layout/EntryArrow'
import { Item } from '@/components/layout/Item'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { Removable } from '@/components/touch/Removable'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { ExpectedPlace, HuntingPreference } from '@/page/job/HuntingPreference'
import type { JobConstants } from '@/page/job/huntingPreferenceApi'
import type { LocalSelectDialogHandle } from '@/page/job/preference/LocalSelectDialog'
import type { GetZhaopinConstData } from '@/page/job/preference/PreferenceState'
import { addPlace, placeText } from '@/page/job/preference/places'
import { addPosition, mostWishes, positionsOf, removePosition, unmarked } from '@/page/job/preference/preferenceRules'
import { useChosenWishes } from '@/page/job/preference/useChosenWishes'
import { useSalaryChoice } from '@/page/job/preference/useSalaryChoice'
import { WishTags } from '@/page/job/preference/WishTags'

interface Props {
  /**
   * Read afresh on each render; no copy of the wishes is kept here.
   */
  jobWantedSettings: HuntingPreference
  /** Takes the fields that have changed. */
  change: (fields: HuntingPreference) => void
  /**
   * The dialog is rendered elsewhere and opened through this handle. While the ref is empty, a tap
   * on the place row does nothing.
   */
  localSelectDialogRef: RefObject<LocalSelectDialogHandle | null>
  constData?: JobConstants
  getZhaopinConstData: GetZhaopinConstData
  /** What is asked for. */
  asks?: readonly ('position' | 'place' | 'salary')[]
  /** Under the place. */
  hasSplitLine?: boolean
}

/**
 * `lined` adds room above the tags when a split line is drawn over them.
 */
const { Value, Hint, Below } = makeParts(tokens => ({
  Value: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Hint: text({ fontSize: 14, lineHeight: 20, color: tokens['common-tertiary'] }),
  Below: view({ marginBottom: 16 }, { lined: { marginTop: 12 } }),
}))

/**
 * Stands in when `asks` is left out, so all three rows appear.
 */
const everything = ['position', 'place', 'salary'] as const

/** The first wishes of who looks for work: one position, up to three places, a salary. */
export function HuntIntentionItems(props: Props) {
  const { jobWantedSettings, change, localSelectDialogRef, constData, getZhaopinConstData } = props
  const { asks = everything, hasSplitLine } = props
  // Missing lists become empty ones, so that counting and spreading work for somebody without
  // wishes. The salary gets no such default and is read with `?.` instead.
  const { position_info = [], position_info2 = [], address_info = [], salary_info } = jobWantedSettings
  const page = usePageContext()
  // At the limit the place row loses both its arrow and its press handler, so the dialog cannot be
  // opened for one place too many. Removing a place brings them back.
  const hasRoom = address_info.length < mostWishes

  // Other places may have come while the dialog was open.
  const takePlace = useEffectEvent((place: ExpectedPlace) =>
    change({ address_info: addPlace(unmarked(address_info), place) }),
  )
  // Compares by identity, so `place` has to be the very object from `address_info`, as `WishTags`
  // receives it; an equal copy would remove nothing. Just the new list goes out, and the caller
  // has to merge it with the other wishes.
  const removePlace = (place: ExpectedPlace) =>
    change({ address_info: unmarked(address_info.filter(known => known !== place)) })
  // Another position takes the place of the one before.
  useChosenWishes({ onPosition: levels => change(addPosition({}, levels)) })
  // Opens the chooser and expects no answer from the call itself. The chosen levels come in later
  // through `useChosenWishes` above, so that hook must stay mounted while the chooser is open.
  const chooseType = () =>
    openSchemaThrottle(page, screenRoute('PositionTypeChooser', { scene: 'SetHuntting', showSearch: 1 }))
  const chooseSalary = useSalaryChoice({
    salary_info,
    constData,
    getZhaopinConstData,
    // This `salary_info` is the newly chosen one and hides the outer variable of that name, which
    // still holds the former salary.
    onChosen: salary_info => change({ salary_info }),
  })

  return (
    <Removable items={[...position_info, ...address_info]}>
      {asks.includes('position') ? (
        <>
          <Item renderTitle="期望职位" renderOperation={<EntryArrow />} activeOpacity={0.2} onPress={chooseType} />
          <Below>
            {position_info.length > 0 ? (
              <WishTags
                badge="同步"
                entries={positionsOf(jobWantedSettings)}
                textOf={({ name }) => name}
                onRemove={({ name }) => change(removePosition({ position_info, position_info2 }, name))}
              />
            ) : (
              <Hint>请选择职位</Hint>
            )}
          </Below>
        </>
      ) : null}
      {asks.includes('place') ? (
        <>
          <Item
            renderTitle={`期望城市(${address_info.length}/${mostWishes})`}
            renderOperation={hasRoom ? <EntryArrow /> : null}
            activeOpacity={0.2}
            hasSplitLine={hasSplitLine}
            onPress={hasRoom ? () => localSelectDialogRef.current?.show({ onHide: takePlace }) : undefined}
          />
          <Below lined={hasSplitLine}>
            {address_info.length > 0 ? (
              <WishTags badge="同步" entries={address_info} textOf={placeText} onRemove={removePlace} />
            ) : (
              <Hint>请选择城市</Hint>
            )}
          </Below>
        </>
      ) : null}
      {asks.includes('salary') ? (
        <>
          <Item renderTitle="期望薪资" renderOperation={<EntryArrow />} activeOpacity={0.2} onPress={chooseSalary} />
          <Below>
            {salary_info?.salary_name ? <Value>{salary_info.salary_name}</Value> : <Hint>请选择期望薪资</Hint>}
          </Below>
        </>
      ) : null}
    </Removable>
  )
}
