import type { NativeSyntheticEvent, TextProps, ViewProps } from 'react-native'
import { type RichText, wholeLineSpace } from '@/components/richText/RichText'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { longPressAction } from '@/components/touch/longPressAction'
import { hostView } from '@/core/host/hostView'

type Handler<Payload = object> = (event: NativeSyntheticEvent<Payload>) => void

export interface NativeRichTextProps extends ViewProps, Pick<TextProps, 'ellipsizeMode'> {
  richText: RichText
  emojiSize?: number
  /** A press beside links and tokens. `showTruncation` tells that the text is cut. */
  onPressContent?: Handler<{ showTruncation?: boolean }>
  onLongPressContent?: Handler
  onPressTruncationToken?: Handler
  onPressUrl?: Handler<{ url?: string }>
}

interface Props extends NativeRichTextProps {
  /** What lies around takes all presses. */
  isInert?: boolean
}

const nothing = () => {}

/** A marked text, drawn by the host. Older hosts draw nothing: ask `supportNativeRichText`, or take `MarkedText`. */
export function NativeRichTextView({ richText, isInert, ...props }: Props) {
  const HostView = hostView<NativeRichTextProps>('KTRNRichTextView')
  if (!HostView) return null

  const view = <HostView {...props} richText={{ ...richText, lineSpace: wholeLineSpace(richText) }} />
  if (isInert) return view
  return (
    <KTTouchableOpacity
      accessibilityRole="none"
      activeOpacity={1}
      {...longPressAction(props.onLongPressContent)}
      onPress={nothing}
    >
      {view}
    </KTTouchableOpacity>
  )
}
