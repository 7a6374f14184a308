/*
 * Draws a marked text through DrefRichText and turns each press into one of four events with a
 * nativeEvent payload. A press on a link is taken first and marked as navigated, so the press on
 * the whole text does not report it again. A flag shared by the press handlers keeps a long press
 * from counting as a tap too.
 */
import { useRef } from 'react'
import { Pressable } from 'react-native-web'
import { DrefRichText } from '@/components/richText/DrefRichText'
import type { NativeRichTextProps } from '@/components/richText/NativeRichTextView'
import { richTextStyle } from '@/components/richText/RichText'
import type { RichTextProps } from '@/components/richText/RichTextProps'
import { urlOfPress } from '@/components/richText/urlOfPress'

type Event = 'onPressContent' | 'onLongPressContent' | 'onPressTruncationToken' | 'onPressUrl'

/** The host's view for marked texts. It draws as the app's own script does, and only tells what was pressed. */
export default function RichTextView({ richText, style, emojiSize, ellipsizeMode, ...events }: NativeRichTextProps) {
  // The browser ends a long press with a click.
  const isHeld = useRef(false)
  const send = (name: Event, payload = {}) => {
    if (!isHeld.current) events[name]?.({ nativeEvent: payload } as never)
  }
  // The event goes out before the flag is set, as send is silent while it is.
  const hold = () => {
    send('onLongPressContent')
    isHeld.current = true
  }
  // The click follows the release, so the flag must outlast this call: the timeout clears it
  // afterwards.
  const letGo = () => {
    setTimeout(() => {
      isHeld.current = false
    })
  }

  const pressNode: RichTextProps['onPressNode'] = (event, report) => {
    const url = urlOfPress(report)
    // Without an address the event stays unmarked, and the press counts as one on the content.
    if (!url) return
    event.preventDefault()
    event.navigated = true
    send('onPressUrl', { url })
  }
  return (
    <Pressable role="none" style={style} onLongPress={hold} onPressOut={letGo}>
      <DrefRichText
        text={richText.text}
        style={richTextStyle(richText)}
        numberOfLines={richText.numberOfLines}
        truncationToken={richText.truncationToken}
        emojiSize={emojiSize}
        ellipsizeMode={ellipsizeMode}
        onPress={({ navigated, showTruncation }) => navigated || send('onPressContent', { showTruncation })}
        onPressNode={pressNode}
        onPressTruncationToken={() => send('onPressTruncationToken')}
      />
    </Pressable>
  )
}
