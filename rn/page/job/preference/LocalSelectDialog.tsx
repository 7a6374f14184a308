/*
 * Lets the member pick a place in a popup that is opened through a ref. The handle's show stores
 * the request of whoever asks, and the popup is visible as long as one is stored. A choice clears
 * the request and passes the place to its onHide; closing the popup only clears it, so onHide is
 * not called then.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { RecordLoader } from '@/components/page/RecordLoader'
import { listPopup } from '@/components/picker/popupHeight'
import { TwoLevelListPicker } from '@/components/picker/TwoLevelListPicker'
import { useRecord } from '@/core/list/useRecord'
import { getJobConstants, type JobConstants } from '@/page/job/huntingPreferenceApi'

interface Asked {
  /** Gets the chosen place, if any. */
  onHide: (place: { province: string; city: string }) => void
}

export interface LocalSelectDialogHandle {
  show: (asked: Asked) => void
}

interface Props {
  ref?: Ref<LocalSelectDialogHandle>
  /** Loaded when it opens, if the page has not done so. */
  constData?: JobConstants
}

/** Where a member looks for work: a city, or a province as a whole. */
export function LocalSelectDialog({ ref, constData }: Props) {
  const [asked, ask] = useState<Asked>()
  // show is the state setter itself, which stays the same between renders, so the handle needs no
  // dependencies.
  useImperativeHandle(ref, () => ({ show: ask }), [])
  const choose: Asked['onHide'] = place => {
    // The popup closes first. The request is still at hand on the next line, because asked keeps
    // the value of this render.
    ask(undefined)
    asked?.onHide(place)
  }
  return (
    <PopupModal
      title="期望城市"
      visible={Boolean(asked)}
      footer={null}
      style={listPopup}
      onClose={() => ask(undefined)}
    >
      <Places constData={constData} onChoose={choose} />
    </PopupModal>
  )
}

interface PlacesProps {
  constData?: JobConstants
  onChoose: Asked['onHide']
}

function Places({ constData, onChoose }: PlacesProps) {
  const places = useRecord({
    fetcher: async () => {
      // Constants that the page already has save a request. An empty list counts as present here
      // and is not asked for again; the next line turns it into undefined, so the picker never
      // gets an empty list.
      const { location } = constData?.location ? constData : await getJobConstants()
      return location?.length ? location : undefined
    },
  })
  return (
    <RecordLoader record={places}>
      {found => <TwoLevelListPicker dataStore={found} queryKeys={names} isCbItem={false} onL2Change={onChoose} />}
    </RecordLoader>
  )
}

const names = { name: 'value' }
