import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { ComingPictures, ComingPicturesContext } from '@/components/image/ComingPictures'
import { QrFooter } from '@/components/image/QrFooter'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { AppConfig } from '@/core/config/AppConfig'
import { captureView } from '@/core/host/captureView'
import { themes } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'

export interface CaptureFrameHandle {
  /** The content as a JPEG file, once its `FramedImage`s have loaded or failed. An empty path when it could not be taken. */
  capture: (quality?: number) => Promise<string>
}

interface Props {
  ref?: Ref<CaptureFrameHandle>
  /** Drawn below the content as a code. An empty one leads to the network itself; without it there is no code. */
  share_url?: string
  /** The side of the code. */
  qr_size?: number
  /** Drawn for the picture alone: out of sight, and without a place in the layout. */
  hidden?: boolean
  /** Of the place on the screen; the picture has square corners whatever this says. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const { Place, Frame } = makeParts(tokens => ({
  Place: view({}, { hidden: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: -1, opacity: 0 } }),
  Frame: part(View, { backgroundColor: tokens['bg-card'] }),
}))

/** What can be taken as a picture. It is always light: whoever sees it elsewhere has a theme of their own. */
export function CaptureFrame({ ref, share_url, qr_size = 80, hidden = false, style, children }: Props) {
  const frame = useRef<View>(null)
  const [pictures] = useState(() => new ComingPictures())
  useImperativeHandle(ref, () => ({
    async capture(quality) {
      await pictures.allHere()
      await new Promise(requestAnimationFrame)
      return captureView(frame.current, quality)
    },
  }))

  return (
    <ThemeContext value={themes.light}>
      <ComingPicturesContext value={pictures}>
        <Place hidden={hidden} aria-hidden={hidden} pointerEvents={hidden ? 'none' : 'auto'} style={style}>
          <Frame ref={frame} collapsable={false}>
            {children}
            {share_url === undefined ? null : <QrFooter url={share_url || AppConfig.node} size={qr_size} />}
          </Frame>
        </Place>
      </ComingPicturesContext>
    </ThemeContext>
  )
}
