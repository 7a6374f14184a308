import type { Dialog } from '../native/Overlays'
import { host } from './host'

export const DialogView = ({ dialog }: { dialog: Dialog }) => (
  <div className="dialog" role="alertdialog" aria-label={dialog.title || dialog.message}>
    {dialog.title && <h2 className="dialog-title">{dialog.title}</h2>}
    {dialog.message && <p className="dialog-text">{dialog.message}</p>}
    <div className="dialog-buttons">
      {dialog.buttons.map(({ text, onPress }) => (
        <button
          key={text}
          type="button"
          className="overlay-button dialog-button"
          onClick={() => host.overlays.close(dialog, onPress)}
        >
          {text}
        </button>
      ))}
    </div>
  </div>
)
