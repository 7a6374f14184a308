/*
 * Lets a member pick cities from recommended chips or from a column of provinces beside their
 * cities. Both ways edit one selection, which is made from the chosen places when the loaded form
 * mounts. Taps change only this local state; `placesOf` turns it back into places, which leave
 * through `onSubmit`. The limits and the interplay of whole provinces and single cities are left
 * to the toggle functions.
 */
import { useMemo, useState } from 'react'
import { RadioOptionGroup } from '@/components/choice/RadioOptionGroup'
import { PopupModal } from '@/components/overlay/PopupModal'
import { BlockLoader } from '@/components/page/BlockLoader'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { OptionLine } from '@/components/picker/OptionLine'
import { listPopup } from '@/components/picker/popupHeight'
import { TwoLevelListParts } from '@/components/picker/TwoLevelListParts'
import { useRecord } from '@/core/list/useRecord'
import type { JobFilterOptions } from '@/page/job/filter/getJobFilter'
import { buildCityMaps, recommendedGroup } from '@/page/job/home/filter/cityMaps'
import {
  type CitySelection,
  countPlaces,
  isChosen,
  placesOf,
  selectionOf,
  toggleCity,
  toggleProvince,
  toggleRecommendedCity,
} from '@/page/job/home/filter/citySelection'
import { type Place, whole } from '@/page/job/home/filter/places'
import type { FilterDialogProps } from '@/page/job/home/filter/SelectMoreOptionDialog'
import { SheetButtons } from '@/page/job/home/filter/SheetButtons'

/**
 * A choice is the whole list of places, so a submit replaces the earlier one and adds nothing to
 * it.
 */
type Props = FilterDialogProps<readonly Place[]>

const { MainWrapper, LeftList, RightList, OptionItem, OptionText } = TwoLevelListParts
const { Recommended, Title, Mark } = makeParts(tokens => ({
  Recommended: view({ gap: 12, padding: 16 }),
  Title: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Mark: view({ width: 6, height: 6, marginLeft: 6, borderRadius: 3, backgroundColor: tokens['common-blue'] }),
}))

/** Up to ten places in which the shown jobs may be. */
export default function SelectExpectCityDialog({ visible, onClose, ...form }: Props) {
  return (
    <PopupModal title="期望城市" visible={visible} footer={null} style={listPopup} onClose={onClose}>
      <CityForm {...form} />
    </PopupModal>
  )
}

type FormProps = Pick<Props, 'chosen' | 'getOptions' | 'onSubmit'>

/**
 * `CityColumns` is a component of its own because its first state is worked out from the loaded
 * options, which it needs at mount.
 */
const CityForm = ({ getOptions, ...form }: FormProps) => (
  <RecordLoader record={useRecord({ fetcher: getOptions })}>
    {options => <CityColumns {...form} options={options} />}
  </RecordLoader>
)

/**
 * One constant for every reset. The toggles return the next selection for `select`, so this one is
 * not to be written to.
 */
const nothing: CitySelection = { provinces: [], cities: [], recommended: [] }

function CityColumns({ options, chosen, onSubmit }: Omit<FormProps, 'getOptions'> & { options: JobFilterOptions }) {
  // Rebuilt only when other options arrive, not on every tap.
  const maps = useMemo(() => buildCityMaps(options), [options])
  // `chosen` is read at mount alone. Later taps live here until they are submitted.
  const [selection, select] = useState(() => selectionOf(chosen))
  // The recommended group is listed among the provinces, but it is drawn as chips above them and
  // must not show up twice.
  const provinces = maps.ALL_PROVINCES.filter(name => name !== recommendedGroup)
  // Opens the province of the first chosen place, or else the first one offered. With chosen
  // places in 浙江 and then 江苏, 浙江 is open. The last fallback matters only when there are no
  // provinces, and then the columns are not drawn.
  const [opened, open] = useState(() => chosen[0]?.province ?? provinces[0] ?? '')
  const { PROVINCE_CITIES_MAP: cities } = maps

  // Worked out on each render, as it serves two ends: the dots beside provinces that hold a chosen
  // place, and the submit.
  const places = placesOf(selection, maps)
  // The value is the city's name, which `changedOne` relies on. The chips report their whole new
  // set while the toggle wants one name: from A, B to A, B, C it finds C, and from A, B to A it
  // finds B.
  const recommended = (cities[recommendedGroup] ?? []).map(name => ({ value: name, label: name }))
  // Counts the selection and not the chips, so cities picked in the columns show up in the title
  // above the chips too.
  const count = countPlaces(selection)
  // The right column has the opened province as its key, so it mounts anew with each province and
  // carries nothing over. Its first line stands for the whole province and toggles through
  // `toggleProvince`. A reset clears the selection but leaves the province open and submits
  // nothing by itself.
  return (
    <>
      {recommended.length > 0 ? (
        <Recommended>
          <Title>{count > 0 ? `推荐城市 · 已选 ${count}/10` : '推荐城市'}</Title>
          <RadioOptionGroup
            multi
            options={recommended}
            value={recommended.filter(({ value }) => selection.recommended.includes(value))}
            onChange={next => select(toggleRecommendedCity(selection, changedOne(selection.recommended, next)))}
          />
        </Recommended>
      ) : null}
      {provinces.length > 0 ? (
        <MainWrapper>
          <LeftList accessibilityRole="tablist" showsVerticalScrollIndicator={false}>
            {provinces.map(name => (
              <OptionItem
                key={name}
                accessibilityRole="tab"
                aria-selected={name === opened}
                opened={name === opened}
                onPress={() => open(name)}
              >
                <OptionText numberOfLines={1} opened={name === opened}>
                  {name}
                </OptionText>
                {places.some(({ province }) => province === name) ? <Mark /> : null}
              </OptionItem>
            ))}
          </LeftList>
          <RightList key={opened}>
            <OptionLine
              multi
              option={{ value: whole, label: whole }}
              active={selection.provinces.includes(opened)}
              onPress={() => select(toggleProvince(selection, opened))}
            />
            {cities[opened]?.map(city => (
              <OptionLine
                key={city}
                multi
                option={{ value: city, label: city }}
                active={isChosen(selection, { province: opened, city })}
                onPress={() => select(toggleCity(selection, { province: opened, city }))}
              />
            ))}
          </RightList>
        </MainWrapper>
      ) : (
        <BlockLoader status="empty" emptyText="暂无可选城市" />
      )}
      <SheetButtons onReset={() => select(nothing)} onSubmit={() => onSubmit(places)} />
    </>
  )
}

/** The chips tell all that are chosen after a tap. */
const changedOne = (before: readonly string[], next: readonly { value: string }[]) =>
  next.find(({ value }) => !before.includes(value))?.value ??
  before.find(name => next.every(({ value }) => value !== name)) ??
  ''
