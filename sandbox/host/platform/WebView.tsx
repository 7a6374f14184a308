/*
 * Shows a page in an iframe, either from given HTML or from an address whose text is fetched
 * first. Both end up in the page state, which is drawn through srcDoc. When the frame has loaded,
 * start lends it the fonts, sets up the message bridge, runs the injected script and then reports
 * the load. Scripts and messages from the app reach the frame later through the ref.
 */
import { type Ref, type RefObject, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native-web'
import type { WebView as Library, WebViewProps } from 'react-native-webview'

interface Frame extends Window {
  ReactNativeWebView?: { postMessage: (data: string) => void }
}

interface Props extends WebViewProps {
  ref?: Ref<Pick<Library, 'injectJavaScript' | 'postMessage' | 'reload'>>
}

const pageOf = ({ current }: RefObject<HTMLIFrameElement | null>) => current?.contentWindow as Frame | null | undefined

/** As on a phone, where the policy of a document does not bind the application. */
const run = (frame: Frame | null | undefined, script: string) =>
  frame && new Function('window', `with (window) { ${script} }`)(frame)

const fontFace = 5

/** A document finds the phone's font there, as all text does. */
function lendFonts({ document: page }: Frame) {
  const rules = [...document.styleSheets].flatMap(({ cssRules }) => [...cssRules])
  const faces = rules.filter(({ type }) => type === fontFace).map(({ cssText }) => cssText)
  const style = page.createElement('style')
  style.textContent = `${faces.join('')} * { font-family: "Noto Sans SC Variable", sans-serif !important }`
  page.head.append(style)
}

const whole = { position: 'absolute', width: '100%', height: '100%', border: 0 } as const

/** Stands in for the library of the same name: a frame. Its pages come the way of all requests of the app. */
export function WebView({ ref, source, style, containerStyle, injectedJavaScript, ...props }: Props) {
  const { onMessage, onLoad, onLoadEnd, startInLoadingState, renderLoading, renderError } = props
  const { uri = '', html } = source as { uri?: string; html?: string }
  const element = useRef<HTMLIFrameElement>(null)
  const [tries, setTries] = useState(0)
  // With neither field set the page is still loading; html and error are not set together.
  const [page, setPage] = useState<{ html?: string; error?: string }>({ html })

  const event = (fields: object) => ({ nativeEvent: { url: uri, title: '', ...fields } }) as never

  // biome-ignore lint/correctness/useExhaustiveDependencies: each try loads it anew
  useEffect(() => {
    // Given HTML needs no request, and an empty string counts as given.
    if (html !== undefined) return setPage({ html })
    let isGone = false
    // An answer that comes after the address has changed or the view has gone is dropped; a slow
    // old page would otherwise replace the new one.
    const show = (loaded: typeof page) => !isGone && setPage(loaded)
    show({})
    fetch(uri)
      .then(answer => answer.text())
      .then(
        text => show({ html: text }),
        error => {
          // No frame is drawn for a failed request, so start does not run and the end must be told
          // here.
          show({ error: String(error) })
          // What has failed has ended too.
          if (!isGone) onLoadEnd?.(event({ loading: false }))
        },
      )
    return () => {
      isGone = true
    }
  }, [uri, html, tries])

  // The handle can stay the same through all renders: it looks the frame up at each call, and
  // reload counts up from the current number of tries.
  useImperativeHandle(
    ref,
    () => ({
      injectJavaScript: script => void run(pageOf(element), script),
      postMessage: data => void pageOf(element)?.document.dispatchEvent(new MessageEvent('message', { data })),
      reload: () => setTries(tries => tries + 1),
    }),
    [],
  )
  const start = () => {
    const frame = pageOf(element)
    if (!frame) return
    lendFonts(frame)
    // Must be there before the injected script runs, as that may post a message at once.
    frame.ReactNativeWebView = { postMessage: data => onMessage?.(event({ data })) }
    if (injectedJavaScript) run(frame, injectedJavaScript)
    // Both handlers get the same event, onLoad first.
    const loaded = event({ loading: false })
    onLoad?.(loaded)
    onLoadEnd?.(loaded)
  }
  return (
    <View style={[{ flex: 1 }, containerStyle, style]}>
      {page.html === undefined ? null : (
        <iframe ref={element} title={uri || '网页'} srcDoc={page.html} style={whole} onLoad={start} />
      )}
      {page.error === undefined ? null : renderError?.(undefined, -1, page.error)}
      {page.html === undefined && page.error === undefined && startInLoadingState ? renderLoading?.() : null}
    </View>
  )
}

export default WebView
