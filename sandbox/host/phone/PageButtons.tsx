import type { OpenPage } from '../native/PageStack'
import { buttonsOf } from '../webPages/buttonsOf'
import { host } from './host'

/** What a member would do on the web page that is not here. */
export function PageButtons({ page }: { page: OpenPage }) {
  const buttons = buttonsOf(page.target)
  if (buttons.length === 0) return null
  return (
    <footer className="step-buttons">
      {buttons.map(button => (
        <button key={button.text} type="button" className="step-button" onClick={() => host.press(page, button)}>
          {button.text}
        </button>
      ))}
    </footer>
  )
}
