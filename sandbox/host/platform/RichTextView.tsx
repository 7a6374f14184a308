import { Pressable } from 'react-native-web'
import { DrefRichText } from '@/components/richText/DrefRichText'
import type { NativeRichTextProps } from '@/components/richText/NativeRichTextView'
import type { RichTextProps } from '@/components/richText/RichTextProps'
import { richTextStyle } from '@/components/richText/richTextStyle'
import { urlOfPress } from '@/components/richText/urlOfPress'

type Event = 'onPressContent' | 'onLongPressContent' | 'onPressTruncationToken' | 'onPressUrl'

/** The host's view for marked texts. It draws as the app's own script does, and only tells what was pressed. */
export default function RichTextView({ richText, style, emojiSize, ellipsizeMode, ...events }: NativeRichTextProps) {
  const send = (name: Event, payload = {}) => events[name]?.({ nativeEvent: payload } as never)

  const pressNode: RichTextProps['onPressNode'] = (event, report) => {
    const url = urlOfPress(report)
    event.preventDefault()
    send(url ? 'onPressUrl' : 'onPressContent', { url })
  }
  return (
    <Pressable
      role="none"
      style={style}
      onPress={() => send('onPressContent')}
      onLongPress={() => send('onLongPressContent')}
    >
      <DrefRichText
        text={richText.text}
        style={richTextStyle(richText)}
        numberOfLines={richText.numberOfLines}
        truncationToken={richText.truncationToken}
        emojiSize={emojiSize}
        ellipsizeMode={ellipsizeMode}
        onPressNode={pressNode}
        onPressTruncationToken={() => send('onPressTruncationToken')}
      />
    </Pressable>
  )
}
