import type { Ref } from 'react'
import { WebView, type WebViewProps } from 'react-native-webview'
import { isOwnHost, ownOrigins } from '@/core/request/requestUrl'

/** With it a document that posts a message the ordinary way reaches the app. */
export const CompatibleJs =
  '(function () { window.postMessage = function (data) { window.ReactNativeWebView.postMessage(data) } })();'

interface Props extends WebViewProps {
  ref?: Ref<WebView>
}

/**
 * A web page within a page: one of the network's own hosts, or HTML that is given as text. It may speak to the app, so
 * no other page is shown; a link that leads elsewhere opens outside.
 */
export function BridgedWebView({ source, injectedJavaScript, ...props }: Props) {
  if (source && 'uri' in source && !isOwnHost(source.uri)) return null
  return (
    <WebView
      originWhitelist={ownOrigins}
      {...props}
      source={source}
      injectedJavaScript={injectedJavaScript ? `${CompatibleJs} ${injectedJavaScript}` : CompatibleJs}
    />
  )
}
