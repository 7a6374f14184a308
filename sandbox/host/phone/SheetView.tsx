/*
 * Lists the options of a sheet as buttons, with an optional title and message above and a cancel
 * button below. A press closes the sheet through the host, handing over that option's onPress
 * instead of calling it here.
 */
import type { Sheet } from '../native/Overlay'
import { CancelButton } from './CancelButton'
import { host } from './host'

export const SheetView = ({ sheet }: { sheet: Sheet }) => (
  <div className="sheet" role="dialog" aria-label={sheet.title || '选项'}>
    {sheet.title && <h2 className="sheet-title">{sheet.title}</h2>}
    {sheet.message && <p className="sheet-text">{sheet.message}</p>}
    {sheet.options.map(({ text, onPress }, index) => (
      <button
        // biome-ignore lint/suspicious/noArrayIndexKey: the options never change, and may repeat
        key={index}
        type="button"
        className="overlay-button sheet-option"
        onClick={() => host.overlays.close(sheet, onPress)}
      >
        {text}
      </button>
    ))}
    <CancelButton overlay={sheet} />
  </div>
)
