/*
 * Draws a bar with cancel, title and confirm. Both buttons close the overlay through the host and
 * pass it the callback that belongs to the choice.
 */
import type { Overlay } from '../native/Overlay'
import { host } from './host'

interface SheetBarProps {
  overlay: Overlay
  title: string
  confirm?: string
  disabled?: boolean
  /**
   * Where this is left out, the bar has no confirm button at all, whatever confirm or disabled
   * say.
   */
  onConfirm?: () => void
}

/** The head of a sheet where one chooses first and confirms then. */
export const SheetBar = ({ overlay, title, confirm = '确定', disabled, onConfirm }: SheetBarProps) => (
  <header className="sheet-bar">
    <button type="button" className="sheet-bar-button" onClick={() => host.overlays.close(overlay, overlay.onCancel)}>
      取消
    </button>
    <h2 className="sheet-bar-title">{title}</h2>
    {onConfirm && (
      <button
        type="button"
        className="sheet-bar-button sheet-bar-confirm"
        disabled={disabled}
        onClick={() => host.overlays.close(overlay, onConfirm)}
      >
        {confirm}
      </button>
    )}
  </header>
)
