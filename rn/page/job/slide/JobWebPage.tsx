/*
 * Shows one job's web page and ties it to the pager around it. The view is registered under its
 * ejid while mounted, and messages from the page are passed on with that ejid. Visibility comes
 * from PageStateContext and is told to the page only after it has loaded.
 */
import { use, useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { WebView } from 'react-native-webview'
import { BlockLoader } from '@/components/page/BlockLoader'
import { useTheme } from '@/components/theme/useTheme'
import { BridgedWebView } from '@/components/web/BridgedWebView'
import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { PageStateContext } from '@/core/page/PageStateContext'

interface WebPageEvents {
  /** The web page is there; nothing once it has gone. */
  register: (ejid: string, view: WebView | null) => void
  onMessage: (ejid: string, message: string) => void
  /** It is there, and in view. */
  onShow: (ejid: string) => void
}

interface Props extends WebPageEvents {
  ejid: string
}

/** A job's page on the web. It hears whether it is in view. */
export function JobWebPage({ ejid, register, onMessage, onShow }: Props) {
  const { tokens } = useTheme()
  const { isHidden = false } = use(PageStateContext)
  const view = useRef<WebView>(null)
  const [isLoaded, setLoaded] = useState(false)
  const wasShown = useRef(false)

  useEffect(() => {
    // Child refs are set before effects run, so the view is there by now. The cleanup takes it out
    // again when the job changes or the pane is dropped.
    register(ejid, view.current)
    return () => register(ejid, null)
  }, [ejid, register])
  useEffect(() => {
    // Lets only changes through. A page that loads hidden gets no message, as wasShown is still
    // false; its first appearance sends "show", and leaving then sends "hide". Anything before
    // loading waits, since isLoaded runs the effect again.
    if (!isLoaded || isHidden === !wasShown.current) return
    wasShown.current = !isHidden
    view.current?.postMessage(`VISIBILITY${toJson({ type: isHidden ? 'hide' : 'show' })}`)
    if (!isHidden) onShow(ejid)
  }, [ejid, isLoaded, isHidden, onShow])

  return (
    <BridgedWebView
      ref={view}
      source={{ uri: `${AppConfig.node}jobs/detail/${encodeURIComponent(ejid)}` }}
      startInLoadingState
      renderLoading={() => <BlockLoader status="loading" wrapperStyle={StyleSheet.absoluteFill} />}
      renderError={() => (
        <BlockLoader
          status="error"
          wrapperStyle={[StyleSheet.absoluteFill, { backgroundColor: tokens['bg-page'] }]}
          onErrorClick={() => view.current?.reload()}
        />
      )}
      onLoad={() => setLoaded(true)}
      onMessage={({ nativeEvent }) => onMessage(ejid, nativeEvent.data)}
    />
  )
}
