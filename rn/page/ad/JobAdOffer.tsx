/*
 * Draws a job-list ad from a record that several rows may share. `useAdCard` supplies the root ref
 * and the handlers for opening and closing, and `useAdInView` gets the same handle and root.
 * Closing is not told from the press itself: it shows as `isClosed` on the record, which redraws
 * the observer, empties the row and lets an effect call `onClose`.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { KTImage } from '@/components/image/KTImage'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Text } from '@/core/theme/Text'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { AdCardHandle } from '@/page/ad/AdItem'
import { AdMark } from '@/page/ad/card/AdMark'
import { useAdCard } from '@/page/ad/card/useAdCard'
import styles from '@/page/ad/JobAdViewStyles'
import { useAdInView } from '@/page/ad/useAdInView'
import type { AdRecord } from '@/page/record/ad/AdRecord'

interface Props {
  ad: AdRecord
  /** Its place in the list. */
  index?: number
  onClose?: (index?: number) => void
  hideBorder?: boolean
  /** Of the ground around it. */
  style?: StyleProp<ViewStyle>
}

// A text that is cut would show its next line in a padding of its own.
const { paddingTop, paddingBottom, ...subTitle } = styles.subTitle

/** An ad as wide as a row of a list of jobs. */
export const JobAdOffer = observer(function JobAdOffer({ ad, index, onClose, hideBorder, style }: Props) {
  const card = useRef<AdCardHandle>(null)
  // The hook takes a list item, so the bare record is wrapped as `newAdStyle`. No list holds the
  // handle here, hence a ref of the card's own.
  const { root, onPressCard, onPressCloseBotton } = useAdCard({ ref: card, data: { newAdStyle: ad }, idx: index })
  useAdInView(card, root)

  // The list draws the row below otherwise, at each place of the ad.
  const isClosed = Boolean(ad.isClosed)
  // Reads the latest `onClose` and `index` when called, so neither has to be a dependency of the
  // effect below.
  const tellClosed = useEffectEvent(() => onClose?.(index))
  // Runs on mounting too, so a row that appears with an ad already closed still tells its list.
  // Rows 3 and 13 with the same record each report their own index.
  useEffect(() => {
    if (isClosed) tellClosed()
  }, [isClosed])
  // Has to stay below the hooks, since React needs the same hooks in each render, and the effect
  // must still run for a closed ad.
  if (isClosed) return null

  const [picture] = ad.img_list ?? []
  return (
    <View ref={root} style={[styles.adViewWarp, style]}>
      <View style={[styles.adView, hideBorder && styles.viewNoBorder]}>
        <KTTouchableOpacity activeOpacity={0.9} style={styles.block} onPress={onPressCard}>
          <View style={words}>
            <Text numberOfLines={1} style={styles.title}>
              {plainRunText(ad.title || ad.brand)}
            </Text>
            <View style={{ paddingTop, paddingBottom }}>
              <Text numberOfLines={2} style={subTitle}>
                {ad.text}
              </Text>
            </View>
            <View style={styles.btn}>
              <Text style={styles.btnText}>查看详情</Text>
            </View>
          </View>
          <View>
            {picture ? <KTImage source={{ uri: picture.url }} style={styles.img} /> : null}
            {ad.ad_mark ? <AdMark style={picture ? undefined : besideWords} /> : null}
          </View>
        </KTTouchableOpacity>
        <KTTouchableOpacity
          accessibilityLabel="关闭广告"
          hitSlop={12}
          style={styles.closeBtn}
          onPress={onPressCloseBotton}
        >
          <IconPicture kind="close" size={styles.closeImg.width} color="#B18745" />
        </KTTouchableOpacity>
      </View>
    </View>
  )
})

const words = { flex: 1, marginRight: 12 }
/**
 * Without a picture nothing gives the mark a box to lie on, so it is put back into the flow.
 */
const besideWords = { position: 'relative', left: 0, bottom: 0 } as const
