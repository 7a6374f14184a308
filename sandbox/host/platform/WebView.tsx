import { type Ref, type RefObject, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native-web'
import type { WebView as Library, WebViewProps } from 'react-native-webview'
import { AppConfig } from '@/core/config/AppConfig'

interface Frame extends Window {
  eval: (script: string) => unknown
  ReactNativeWebView?: { postMessage: (data: string) => void }
}

interface Props extends WebViewProps {
  ref?: Ref<Pick<Library, 'injectJavaScript' | 'postMessage' | 'reload'>>
}

const pageOf = ({ current }: RefObject<HTMLIFrameElement | null>) => current?.contentWindow as Frame | null | undefined

const whole = { position: 'absolute', width: '100%', height: '100%', border: 0 } as const

/** Stands in for the library of the same name: a frame. Pages of the network's web host come from the demo API. */
export function WebView({ ref, source, style, containerStyle, injectedJavaScript, ...props }: Props) {
  const { onMessage, onLoad, onLoadEnd } = props
  const element = useRef<HTMLIFrameElement>(null)

  useImperativeHandle(
    ref,
    () => ({
      injectJavaScript: script => void pageOf(element)?.eval(script),
      postMessage: data => void pageOf(element)?.document.dispatchEvent(new MessageEvent('message', { data })),
      reload: () => pageOf(element)?.location.reload(),
    }),
    [],
  )
  const start = () => {
    const frame = pageOf(element)
    if (!frame) return
    const event = (fields: object) => ({ nativeEvent: { url: frame.location.href, title: '', ...fields } }) as never
    frame.ReactNativeWebView = { postMessage: data => onMessage?.(event({ data })) }
    if (injectedJavaScript) frame.eval(injectedJavaScript)
    onLoad?.(event({ loading: false }))
    onLoadEnd?.(event({ loading: false }))
  }
  const { uri, html } = source as { uri?: string; html?: string }
  return (
    <View style={[{ flex: 1 }, containerStyle, style]}>
      <iframe
        ref={element}
        title="网页"
        src={uri?.replace(AppConfig.node, '/api/web/')}
        srcDoc={html}
        style={whole}
        onLoad={start}
      />
    </View>
  )
}

export default WebView
