import type { PhoneControl } from '../PhoneControl'

/** What one does to a phone and cannot do to a browser. */
export const SensorButtons = ({ phone }: { phone?: PhoneControl }) => (
  <div className="sensors">
    <button type="button" disabled={!phone} onClick={phone?.takeScreenshot}>
      截屏
    </button>
    <button type="button" disabled={!phone} onClick={phone?.shake}>
      摇一摇
    </button>
  </div>
)
