/*
 * Draws an ad as one column of a two-column list: `useColumnAd` supplies the ref and the press
 * handler for the frame, and the first entry of `pics` fills it.
 */
import { KTImage } from '@/components/image/KTImage'
import { ColumnAdView } from '@/page/ad/card/ColumnAdView'
import { type ColumnAdProps, useColumnAd } from '@/page/ad/card/useColumnAd'

/** An ad with a picture in a list of two columns. */
export function AiTrendAdCard(props: ColumnAdProps) {
  const { feedData: ad, imageHeight: height } = props
  const { root, onPress } = useColumnAd(ad)
  const [picture] = ad.pics ?? []
  // `||` also passes over an empty `turl`; with no address at all the frame stands without a
  // picture.
  const uri = picture?.turl || picture?.url
  return (
    <ColumnAdView {...props} ref={root} onPress={onPress}>
      {uri ? <KTImage source={{ uri }} style={{ height }} /> : null}
    </ColumnAdView>
  )
}
