/*
 * Shows the offer as a dialog that is open from its first mount. Accepting and declining both end
 * in the local close, and accepting then goes on to the exposure shop. Nothing here opens it
 * again, so once closed it stays closed for as long as it is mounted.
 */
import { useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { Settling } from '@/components/touch/Settling'
import { afterSheet } from '@/core/message/afterSheet'
import { useShownInFront } from '@/core/page/useShownInFront'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { Avatar, ExposureCnt, ExposureNumber, Name } from '@/page/profile/promotion/exposureParts'
import { openExposureShop } from '@/page/profile/promotion/openExposureShop'

const { Stage, Person } = makeParts(() => ({
  Stage: view({ alignItems: 'center', height: 220, paddingTop: 28 }),
  Person: view({ alignItems: 'center' }),
}))

/** The same offer right after the owner has changed the profile. It comes once. */
export function ProfileExposureDialog() {
  const [isOpen, setOpen] = useState(true)
  // isOpen is the wish, visible what the modal gets: while an editor page lies over the profile,
  // the dialog waits.
  const visible = useShownInFront(isOpen)
  // Before the basic data is there, card is undefined, and the dialog draws without picture and
  // name.
  const { card } = useFetchBasic().data ?? {}
  const close = () => setOpen(false)
  // Closing comes first, and the shop is opened through afterSheet, so that the new page does not
  // meet a dialog that is still up.
  const promote = useTapOnce(() => {
    close()
    afterSheet(() => openExposureShop('profile_dialog'))
  })
  return (
    <Settling after={visible}>
      <PopupModal
        visible={visible}
        title="资料已更新"
        okText="立即推广"
        cancelText="以后再说"
        onOk={promote}
        onClose={close}
      >
        <Stage>
          <Person>
            <Avatar source={{ uri: card?.avatar }} />
            <Name numberOfLines={1}>{card?.name}</Name>
          </Person>
          <ExposureCnt>
            让新资料多获得 <ExposureNumber>1000+</ExposureNumber> 次曝光
          </ExposureCnt>
        </Stage>
      </PopupModal>
    </Settling>
  )
}
