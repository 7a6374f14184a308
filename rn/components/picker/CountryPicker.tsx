/*
 * Picks a place in three steps: a tab for the country, then a two-level list for province and
 * city. The saved value only decides where the picker starts; from then on the chosen tab is local
 * state. Changing the tab reports nothing, and onChange hears of a place when the list reports its
 * second level, with the country of the open tab added.
 */
import { useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { citiesByProvince, countries, provinceByCity, provincesByCountry } from '@/components/picker/countryTables'
import { listPopup } from '@/components/picker/popupHeight'
import type { Place } from '@/components/picker/RegionPicker'
import { TwoLevelListPicker } from '@/components/picker/TwoLevelListPicker'
import { ScrollTextTabs } from '@/components/tab/ScrollTextTabs'

export interface WorldPlace extends Place {
  country_region: string
}

interface Props {
  visible: boolean
  value?: Partial<WorldPlace>
  /** The caller closes the popup. */
  onChange: (place: WorldPlace) => void
  onCancel?: () => void
}

/** A popup with countries, their provinces and cities. */
export default function CountryPicker({ visible, value, onChange, onCancel }: Props) {
  return (
    <PopupModal title="选择地区" visible={visible} footer={null} style={listPopup} onClose={onCancel}>
      <Places value={value} onChange={onChange} />
    </PopupModal>
  )
}

const tabs = countries.map(name => ({ id: name, name }))

function Places({ value = {}, onChange }: Pick<Props, 'value' | 'onChange'>) {
  const { city = '' } = value
  // An empty province counts as missing too, and is then looked up by the city.
  const province = value.province || (provinceByCity[city] ?? '')
  // Some places were saved without their country.
  const home = value.country_region || (countries.find(name => provincesByCountry[name]?.includes(province)) ?? '')
  // An unknown home gives -1, which Math.max turns into 0, the first country. Later changes of
  // value don't move the tab.
  const [chosen, choose] = useState(() => Math.max(0, countries.indexOf(home)))
  const country_region = countries[chosen] ?? ''
  const provinces = (provincesByCountry[country_region] ?? []).map(name => ({
    province: name,
    cities: (citiesByProvince[name] ?? []).map(city => ({ city })),
  }))
  // The key gives each country a fresh list, so what was selected under the last country is not
  // carried over.
  return (
    <>
      <ScrollTextTabs activeTabIndex={chosen} tabs={tabs} clickItem={(_, index) => choose(index)} style={row} />
      <TwoLevelListPicker
        key={country_region}
        dataStore={provinces}
        defaultActiveValue={{ l1: province, l2: city }}
        onL2Change={place => onChange({ country_region, ...place })}
      />
    </>
  )
}

const row = { flexGrow: 0, flexShrink: 0 }
