import { type ComponentProps, useEffect, useState } from 'react'
import { Platform, View } from 'react-native'
import { BridgedWebView } from '@/components/web/BridgedWebView'
import { isIOS } from '@/core/device/isIOS'
import { CONTENT_HEIGHT_MESSAGE, readMessage } from '@/page/content/article/body/articleMessages'

interface Props extends Omit<ComponentProps<typeof BridgedWebView>, 'onLoad' | 'onMessage'> {
  /** Gets the height of the content each time that it is told, once the view has it. */
  onLoad?: (height: number) => void
  /** Gets all that the document says besides. */
  onMessage?: (message: ReturnType<typeof readMessage>) => void
}

/** Older phones draw a long document blank when it has a layer of its own. */
const layerType = (): 'hardware' | 'none' => (!isIOS() && Number(Platform.Version) >= 28 ? 'hardware' : 'none')

/** A web view as high as its document: the page scrolls it. */
export function HeightReportingWebView({ onLoad, onMessage, ...view }: Props) {
  const [content, changeHeight] = useState<{ height: number }>()
  const [androidLayerType] = useState(layerType)
  // biome-ignore lint/correctness/useExhaustiveDependencies: once each time
  useEffect(() => {
    if (content) onLoad?.(content.height)
  }, [content])

  return (
    <View style={{ height: content?.height ?? 0 }}>
      <BridgedWebView
        {...view}
        scrollEnabled={false}
        androidLayerType={androidLayerType}
        onMessage={({ nativeEvent }) => {
          const message = readMessage(nativeEvent.data)
          if (message.type === CONTENT_HEIGHT_MESSAGE) changeHeight({ height: message.data.height ?? 0 })
          else onMessage?.(message)
        }}
      />
    </View>
  )
}
