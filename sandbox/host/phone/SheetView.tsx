import type { Sheet } from '../native/Overlays'
import { host } from './host'

export const SheetView = ({ sheet }: { sheet: Sheet }) => (
  <div className="sheet" role="dialog" aria-label={sheet.title || '选项'}>
    {sheet.title && (
      <header>
        <h2>{sheet.title}</h2>
        {sheet.message && <p>{sheet.message}</p>}
      </header>
    )}
    {sheet.options.map(({ text, onPress }, index) => (
      <button
        // biome-ignore lint/suspicious/noArrayIndexKey: the options never change, and may repeat
        key={index}
        type="button"
        onClick={() => host.overlays.close(sheet, onPress)}
      >
        {text}
      </button>
    ))}
    <button type="button" className="cancel" onClick={() => host.overlays.close(sheet, sheet.onCancel)}>
      取消
    </button>
  </div>
)
