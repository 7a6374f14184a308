/*
 * Draws a cancel button that closes its overlay through the host, passing `onCancel` along.
 */
import type { Overlay } from '../native/Overlay'
import { host } from './host'

export const CancelButton = ({ overlay }: { overlay: Overlay }) => (
  <button
    type="button"
    className="overlay-button sheet-cancel"
    onClick={() => host.overlays.close(overlay, overlay.onCancel)}
  >
    取消
  </button>
)
