import type { NativeSyntheticEvent, TextProps, TextStyle, ViewProps } from 'react-native'
import type { TruncationToken } from '@/components/richText/RichTextProps'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { hostView } from '@/core/host/hostView'

/** What the host's view draws. */
export interface RichText {
  reactId?: string
  /** Lets the host keep the text's layout. */
  useCache?: boolean
  text: string
  textColor?: TextStyle['color']
  fontSize?: number
  fontWeight?: TextStyle['fontWeight']
  lineHeight?: number
  /** Between lines; a whole number. */
  lineSpace?: number
  /** 0 is no limit. */
  numberOfLines?: number
  /** Ends a text that is cut. */
  truncationToken?: TruncationToken
  foldToken?: TruncationToken
}

type Handler<Payload = object> = (event: NativeSyntheticEvent<Payload>) => void

export interface NativeRichTextProps extends ViewProps, Pick<TextProps, 'ellipsizeMode'> {
  richText: RichText
  emojiSize?: number
  /** A press beside links and tokens. */
  onPressContent?: Handler
  onLongPressContent?: Handler
  onPressTruncationToken?: Handler
  onPressUrl?: Handler<{ url?: string }>
}

const nothing = () => {}

/** A marked text, drawn by the host. Older hosts draw nothing: ask `supportNativeRichText`, or take `MarkedText`. */
export function NativeRichTextView({ richText, ...props }: NativeRichTextProps) {
  const HostView = hostView<NativeRichTextProps>('KTRNRichTextView')
  if (!HostView) return null

  const { lineSpace } = richText
  return (
    <KTTouchableOpacity accessibilityRole="none" activeOpacity={1} onPress={nothing}>
      <HostView {...props} richText={{ ...richText, lineSpace: Number.isInteger(lineSpace) ? lineSpace : 4 }} />
    </KTTouchableOpacity>
  )
}
