import type { RefObject } from 'react'
import type { View } from 'react-native'
import { useInView } from '@/core/exposure/useInView'
import type { AdCardHandle } from '@/page/ad/AdItem'

/** Tells an ad when it comes into view and when it leaves, where no list does. Answers the reference of its view. */
export const useAdInView = (card: RefObject<AdCardHandle | null>, view?: RefObject<View | null>) =>
  useInView({
    view,
    onShow() {
      card.current?.onWillShowCard()
      card.current?.getVideoRef()?.playVideo()
    },
    onHide: () => card.current?.onDidHideCard(),
  })
