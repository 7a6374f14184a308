import { OfferSheet } from '@/components/overlay/OfferSheet'
import { makeParts } from '@/components/parts/makeParts'
import { netImage } from '@/components/parts/Part'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { readCareerPopUp, setPopUpClick, updatePopUpExposure } from '@/page/member/ifShowCareerVipDialog'

interface Props {
  /** As the server gave it. */
  pop_up: object
  /** It has gone. */
  hideCallback?: () => void
}

const { Picture } = makeParts(() => ({ Picture: netImage({ height: 140, borderRadius: 8 }) }))

/** Offers the career membership. It is open as long as it is drawn, until the member has decided. */
export function CareerVipDialog({ pop_up, hideCallback }: Props) {
  const page = usePageContext()
  const { title, desc, img, btn_text = '去看看', url, popup_id } = readCareerPopUp(pop_up) ?? {}
  const open = () => {
    setPopUpClick({ popup_id })
    openSchema(page, url)
  }
  return (
    <OfferSheet
      picture={img ? <Picture source={{ uri: img }} resizeMode="cover" /> : null}
      title={title}
      words={desc}
      okText={btn_text}
      onOk={open}
      modalShow={() => void updatePopUpExposure({ popup_id })}
      onHide={hideCallback}
    />
  )
}
