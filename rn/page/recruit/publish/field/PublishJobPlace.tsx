/*
 * Edits where a position is located: a city from a two-level list and a typed address. The city
 * row opens a popup whose choice sets province and city together and closes it again. Saving needs
 * a province and hands all three values to the page that asked.
 */
import { useRef } from 'react'
import { ScrollView } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { InputRow } from '@/components/input/InputRow'
import { TextRow } from '@/components/input/TextRow'
import { PopupModal } from '@/components/overlay/PopupModal'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { listPopup } from '@/components/picker/popupHeight'
import { TwoLevelListPicker } from '@/components/picker/TwoLevelListPicker'
import { useForm } from '@/core/form/useForm'
import { useLeave } from '@/core/form/useLeave'
import { useRecord } from '@/core/list/useRecord'
import { getJobConstants } from '@/page/job/huntingPreferenceApi'
import { useFieldPage } from '@/page/recruit/publish/data/fieldPages'

/** Where one will work. */
export default function PublishJobPlace() {
  const { fields, answer } = useFieldPage()
  const { province = '', city = '', address = '' } = fields
  const { values, errors, isChanged, isSending, set, submit } = useForm({
    initial: { province, city, address },
    // Only the province is required, and it stands for the choice of a city, since both are set in
    // one step. The address may stay empty.
    check: ({ province }) => ({ province: province ? undefined : '请选择城市' }),
    // Province and city come from the list and stay as they are; only the typed address is
    // trimmed.
    save: place => ({ ...place, address: place.address.trim() }),
    onSaved: answer,
  })
  const leave = useLeave(isChanged)
  const cities = useRef<OverlayHandle>(null)
  // The place replaces both parts at once, so a city is not left under the province chosen before.
  const choose = (place: { province: string; city: string }) => {
    set(place)
    cities.current?.hide()
  }
  // A city with the name of its province is shown once, as in "北京" and not "北京 北京". Two empty
  // values are equal too and give an empty text, and the trim removes the space left by a missing
  // city.
  return (
    <Page CustomTitleBar={<TitleBar title="工作地点" leftComponent={<BackButton onPress={leave} />} />}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <InputRow
          title="城市"
          value={values.province === values.city ? values.city : `${values.province} ${values.city}`.trim()}
          valueHint={errors.province ?? '请选择'}
          redForce={Boolean(errors.province)}
          onPress={() => cities.current?.show()}
        />
        <TextRow
          title="详细地址"
          placeholder="街道、楼宇、门牌号"
          value={values.address}
          maxLength={100}
          onChangeText={address => set({ address })}
        />
        <Button type="button_xl_block_blue_round" style={{ margin: 16 }} sending={isSending} onClick={submit}>
          保存
        </Button>
      </ScrollView>
      <PopupModal ref={cities} title="选择城市" footer={null} style={listPopup}>
        <Cities current={values} onChoose={choose} />
      </PopupModal>
    </Page>
  )
}

interface Props {
  current: { province: string; city: string }
  onChoose: (place: { province: string; city: string }) => void
}

/**
 * An empty list of places is treated like a missing one: both give undefined.
 */
async function getPlaces() {
  const { location } = await getJobConstants()
  return location?.length ? location : undefined
}

/**
 * The current place is marked only if there is a province. A choice is reported from the second
 * level, so picking a province alone does not close the popup.
 */
function Cities({ current: { province, city }, onChoose }: Props) {
  const places = useRecord({ fetcher: getPlaces })
  return (
    <RecordLoader record={places}>
      {found => (
        <TwoLevelListPicker
          dataStore={found}
          queryKeys={names}
          isCbItem={false}
          defaultActiveValue={province ? { l1: province, l2: city } : undefined}
          onL2Change={onChoose}
        />
      )}
    </RecordLoader>
  )
}

/**
 * Outside the component, so that each render passes the same object to the picker.
 */
const names = { name: 'value' }
