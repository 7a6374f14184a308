import type { OpenPage } from '../native/PageStack'
import { Fields } from './Fields'
import { TitleBar } from './TitleBar'

/** A web page in the host's frame. Only what this machine serves can be shown. */
export function WebPage({ page: { target, title, req } }: { page: OpenPage }) {
  const { origin, host } = new URL(target, location.href)
  return (
    <div className="native-page">
      <TitleBar title={title || host} />
      <p className="address">{target}</p>
      {origin === location.origin ? (
        <iframe title={title || target} src={target} />
      ) : (
        <main>
          <svg className="drawing" viewBox="0 0 120 96" aria-hidden="true">
            <circle cx="60" cy="48" r="34" />
            <path d="M26 48h68M60 14c-24 22-24 46 0 68M60 14c24 22 24 46 0 68" />
          </svg>
          <h2>这是一个网页</h2>
          <p>真机上会在应用内打开它。</p>
          <Fields fields={{ data: req.data }} />
        </main>
      )}
    </div>
  )
}
