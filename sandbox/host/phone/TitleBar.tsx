import { host } from './host'

/** The title bar of the pages that the native application draws. */
export const TitleBar = ({ title }: { title: string }) => (
  <header className="title-bar">
    <button type="button" className="title-bar-back" aria-label="返回" onClick={host.back}>
      <svg viewBox="0 0 24 24" aria-hidden="true">
        <path d="M15 4.5 7.5 12l7.5 7.5" />
      </svg>
    </button>
    <h1 className="title-bar-text">{title}</h1>
  </header>
)
