/*
 * Lists cities in titled sections and reports a tapped one together with its province. The
 * sections are built once from the tables as the module loads; each mounted list only reorders
 * them. A section turns its names into radio options, and both the mark on the chosen city and the
 * reported place go through provinceOf and restriction, so a place that was reported is recognised
 * when it comes back as value.
 */
import { sortBy } from 'es-toolkit'
import { useCallback, useState } from 'react'
import { FlatList, type ListRenderItemInfo } from 'react-native'
import { RadioOptionGroup } from '@/components/choice/RadioOptionGroup'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { citiesByProvince, hotCities, municipalities, provinceByCity, provinces } from '@/components/picker/cityTables'
import { type Place, restriction } from '@/components/picker/RegionPicker'
import { everything } from '@/components/picker/readLevels'

interface Props {
  value?: Partial<Place>
  onChange: (place: Place) => void
}

const { Section, Title } = makeParts(tokens => ({
  Section: view({ paddingTop: 16, paddingHorizontal: 16 }),
  Title: text({ marginBottom: 12, fontSize: 14, fontWeight: '600', color: tokens['common-primary'] }),
}))

interface Cities {
  title: string
  /** Where they lie, if all of them do. */
  province?: string
  cities: readonly string[]
}

/**
 * Provinces named here get no section of their own; the municipalities already share one.
 */
const alone = [everything, ...municipalities]
const sections: Cities[] = [
  { title: '热门城市', cities: hotCities },
  { title: '直辖市', cities: municipalities },
  ...provinces
    .filter(province => !alone.includes(province))
    .map(province => ({ title: province, province, cities: citiesByProvince[province] ?? [] })),
]

/**
 * Titles are the keys, so no province may bear the title of one of the two fixed sections.
 */
const keyOf = ({ title }: Cities) => title

/**
 * The order is fixed at mount, so sections don't jump when value changes. false sorts before true
 * and the sort is stable: the matching province moves above even the popular cities, and the rest
 * keep their order. Without a value the two sections that have no province match undefined and
 * stay in front.
 */
export function CityList({ value, onChange }: Props) {
  // The province chosen before comes first.
  const [data] = useState(() => sortBy(sections, [({ province }) => province !== value?.province]))
  const renderCities = useCallback(
    ({ item }: ListRenderItemInfo<Cities>) => <CitySection {...item} value={value} onChange={onChange} />,
    [value, onChange],
  )
  return (
    <FlatList
      data={data}
      contentContainerStyle={atEnd}
      keyExtractor={keyOf}
      initialNumToRender={5}
      renderItem={renderCities}
    />
  )
}

function CitySection({ title, province, cities, value, onChange }: Cities & Props) {
  const options = cities.map(city => ({ value: city, label: city }))
  // The section's own province wins; mixed sections look the city up, and an unknown city gets an
  // empty province.
  const provinceOf = (city: string) => province ?? provinceByCity[city] ?? ''
  const isChosen = (city: string) => value?.province === provinceOf(city) && value.city === restriction(city)
  return (
    <Section>
      <Title>{title}</Title>
      <RadioOptionGroup
        options={options}
        value={options.filter(option => isChosen(option.value))}
        onChange={([city]) => city && onChange({ province: provinceOf(city.value), city: restriction(city.value) })}
      />
    </Section>
  )
}

const atEnd = { paddingBottom: 20 }
