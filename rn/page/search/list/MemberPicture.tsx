/*
 * Offers a membership with a picture and a button in a sheet, as long as there is a picture and
 * the page's state lets it show.
 */
import { OfferSheet } from '@/components/overlay/OfferSheet'
import { makeParts } from '@/components/parts/makeParts'
import { netImage } from '@/components/parts/Part'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useShownInFront } from '@/core/page/useShownInFront'
import type { MemberPictureData } from '@/page/search/request/searchRecords'

interface Props {
  data: Partial<MemberPictureData>
  onHide: () => void
}

/**
 * The height depends on the data, so it is a variant that overrides the 200 of the base style.
 */
const { Picture } = makeParts(() => ({
  Picture: netImage({ width: '100%', height: 200 }, { tall: (height: number) => ({ height }) }),
}))

/** Shows what a membership brings to the search, with the way there. */
export function MemberPicture({ data: { img, height = 200, btnText, target }, onHide }: Props) {
  const { react_id } = usePageContext()
  const isShown = useShownInFront(Boolean(img))
  // An empty btnText also falls back to the standard words, whereas the height falls back just
  // when it is undefined. Without a target the button opens nothing.
  return isShown ? (
    <OfferSheet
      picture={<Picture tall={height} source={{ uri: img }} resizeMode="contain" />}
      okText={btnText || '进入会员中心'}
      onOk={() => target && openSchema(react_id, target)}
      onHide={onHide}
    />
  ) : null
}
