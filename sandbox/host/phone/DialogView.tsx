/*
 * Draws a native dialog from its description, leaving out the close mark, picture, title or text
 * it doesn't have. It keeps no state: both the mark and the buttons hand the host the dialog to
 * close, together with the callback that belongs to the choice.
 */
import type { Dialog } from '../native/Overlay'
import { host } from './host'
import { Words } from './Words'

/**
 * Button texts serve as keys, so they must differ within a dialog. One button with a `look` is
 * enough to set `data-round` for the whole row, while `data-dark` is decided button by button.
 */
export const DialogView = ({ dialog }: { dialog: Dialog }) => (
  <div className="dialog" role="alertdialog" aria-label={dialog.title || dialog.message}>
    {dialog.hasCloseMark && (
      <button
        type="button"
        className="dialog-close"
        aria-label="关闭"
        onClick={() => host.overlays.close(dialog, dialog.onCancel)}
      >
        <svg viewBox="0 0 24 24" aria-hidden="true">
          <path d="m7 7 10 10M17 7 7 17" />
        </svg>
      </button>
    )}
    {dialog.picture && <img className="dialog-picture" src={dialog.picture} alt="" draggable={false} />}
    {dialog.title && (
      <h2 className="dialog-title">
        <Words>{dialog.title}</Words>
      </h2>
    )}
    {dialog.message && (
      <p className="dialog-text">
        <Words>{dialog.message}</Words>
      </p>
    )}
    <div className="dialog-buttons" data-round={dialog.buttons.some(({ look }) => look)}>
      {dialog.buttons.map(({ text, look, onPress }) => (
        <button
          key={text}
          type="button"
          className="overlay-button dialog-button"
          data-dark={look?.includes('black')}
          onClick={() => host.overlays.close(dialog, onPress)}
        >
          {text}
        </button>
      ))}
    </div>
  </div>
)
