import type { ReactNode } from 'react'

/** On the device the home feed is a tab of the native application's first page, which draws this bar. */
export const HomeTab = ({ children }: { children: ReactNode }) => (
  <>
    <header className="home-bar">
      <span className="home-bar-tab">推荐</span>
    </header>
    <div className="home-tab">{children}</div>
  </>
)
