import type { NativeSyntheticEvent, ViewProps } from 'react-native'
import { hostView } from '@/core/host/hostView'
import { type Json, toJson } from '@/core/host/Json'
import type { LikeOffer } from '@/page/post/bar/like/LikeOffer'

interface NativeProps extends ViewProps {
  likePopupParameter: Json<{ itemInners: readonly LikeOffer[] }>
  isShowTips: boolean
  /** A plain tap. */
  pressAction: () => void
  showAction: () => void
  hiddenAction: () => void
  /** The chosen item; on Android its JSON text. */
  resultAction: (event: NativeSyntheticEvent<{ result: LikeOffer | Json<LikeOffer> }>) => void
}

interface Props extends ViewProps, Omit<NativeProps, 'likePopupParameter' | 'resultAction'> {
  items: readonly LikeOffer[]
  resultAction: (chosen: LikeOffer | Json<LikeOffer>) => void
}

const nativeView = () => hostView<NativeProps>('LikePopupView')

export const hasLikePopupView = () => nativeView() !== null

/** The host's own popup of like kinds. It lies unseen over a like option and takes its touches. */
export function LikePopupView({ items, resultAction, ...props }: Props) {
  const NativePopup = nativeView()
  return NativePopup ? (
    <NativePopup
      {...props}
      likePopupParameter={toJson({ itemInners: items })}
      resultAction={({ nativeEvent }) => resultAction(nativeEvent.result)}
    />
  ) : null
}
