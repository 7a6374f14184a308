import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { textOrElement } from '@/components/loader/textOrElement'
import { PageStateParts } from '@/components/page/PageStateParts'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable } from '@/components/parts/Part'
import emptyList from '@/resource/kit/state/emptyList.png'
import failed from '@/resource/kit/state/failed.png'

interface Props {
  state: 'empty' | 'error'
  /** The address of a picture, in the place of the state's own. */
  image?: string
  title?: ReactNode
  desc?: ReactNode
  btnText?: string
  /** On a tap anywhere. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

const { btn: Btn, btnText: BtnText, loadErrorTitle, loadErrorDesc, emptyText, blockerImage } = PageStateParts

const { Frame, Picture } = makeParts(() => ({
  Frame: touchable({
    // All of the room in a page, and its own height in a sheet: the device gives `flex: 1` none there.
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
    paddingVertical: 16,
  }),
  // In the middle of the room that it is given, however much that is.
  Picture: part(blockerImage, { marginTop: 0 }),
}))

/** Says with a picture that there is nothing to see, or that it could not be loaded. */
export function StateMessage({ state, image, title, desc, btnText, onPress, style }: Props) {
  const hasButton = Boolean(btnText && onPress)
  return (
    <Frame
      accessible={!hasButton}
      accessibilityRole={onPress && !hasButton ? 'button' : 'none'}
      activeOpacity={hasButton ? 1 : 0.6}
      disabled={!onPress}
      onPress={onPress}
      style={style}
    >
      <Picture source={image ? { uri: image } : state === 'error' ? failed : emptyList} resizeMode="contain" />
      {textOrElement(state === 'error' ? loadErrorTitle : emptyText, title)}
      {textOrElement(loadErrorDesc, desc)}
      {hasButton ? (
        <Btn activeOpacity={0.8} onPress={onPress}>
          <BtnText>{btnText}</BtnText>
        </Btn>
      ) : null}
    </Frame>
  )
}
