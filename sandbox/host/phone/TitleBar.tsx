import { host } from './host'

export const BackButton = () => (
  <button type="button" className="title-bar-back" aria-label="返回" onClick={host.back}>
    <svg viewBox="0 0 24 24" aria-hidden="true">
      <path d="M15 4.5 7.5 12l7.5 7.5" />
    </svg>
  </button>
)

/** The title bar of the pages that the native application draws. */
export const TitleBar = ({ title }: { title: string }) => (
  <header className="title-bar">
    <BackButton />
    <h1 className="title-bar-text">{title}</h1>
  </header>
)
