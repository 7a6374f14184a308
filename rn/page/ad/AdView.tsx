import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { View } from 'react-native'
import useSWR from 'swr'
import { IconPicture } from '@/components/icon/IconPicture'
import { KTImage } from '@/components/image/KTImage'
import { Text } from '@/components/text/Text'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { usePageContext } from '@/core/page/PageContext'
import type { AdCardHandle } from '@/page/ad/AdItem'
import type { AdRecord } from '@/page/ad/AdRecord'
import { AdMark } from '@/page/ad/card/AdMark'
import { useAdCard } from '@/page/ad/card/useAdCard'
import { getAdData } from '@/page/ad/getAdData'
import styles from '@/page/ad/JobAdViewStyles'
import { useAdInView } from '@/page/ad/useAdInView'

/** The places in the list of jobs above which an ad stands. */
export const SHOW_AD_POSITION_INDEX = [3, 13]

/** The slot of job lists. It stands here alone until the server's own is known. */
const z = 13

const once = { revalidateIfStale: false, revalidateOnReconnect: false }

interface Props {
  /** Its place in the list. */
  index?: number
  /** The member has closed it. */
  onClose?: () => void
  /** Members see none. */
  isMember?: boolean
  /** Where the list was opened from. */
  fr?: string
  /** Without the line above. */
  hideBorder?: boolean
}

/** An ad among jobs. All places of a page show the same one, so that it is closed but once. */
export function AdView({ isMember, fr, ...place }: Props) {
  const { react_id } = usePageContext()
  const { data } = useSWR(isMember ? null : ['ads among jobs', react_id, fr], () => getAdData({ z, fr }), once)
  const [ad] = data?.ad_list ?? []
  return ad ? <Offer {...place} ad={ad} /> : null
}

interface OfferProps extends Pick<Props, 'index' | 'onClose' | 'hideBorder'> {
  ad: AdRecord
}

const Offer = observer(function Offer({ ad, index, onClose, hideBorder }: OfferProps) {
  const card = useRef<AdCardHandle>(null)
  const { root, onPressCard, onPressCloseBotton } = useAdCard({
    ref: card,
    data: { newAdStyle: ad },
    idx: index,
    closeCallBack: onClose,
  })
  useAdInView(card, root)
  if (ad.isClosed) return null

  const [picture] = ad.img_list ?? []
  return (
    <View ref={root} style={styles.adViewWarp}>
      <View style={[styles.adView, hideBorder && styles.viewNoBorder]}>
        <KTTouchableOpacity activeOpacity={0.9} style={styles.block} onPress={onPressCard}>
          <View style={words}>
            <Text numberOfLines={1} style={styles.title}>
              {ad.title || ad.brand}
            </Text>
            <Text numberOfLines={2} style={styles.subTitle}>
              {ad.text}
            </Text>
            <View style={styles.btn}>
              <Text style={styles.btnText}>查看详情</Text>
            </View>
          </View>
          {picture ? (
            <View>
              <KTImage source={{ uri: picture.url }} style={styles.img} />
              {ad.ad_mark ? <AdMark /> : null}
            </View>
          ) : null}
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
