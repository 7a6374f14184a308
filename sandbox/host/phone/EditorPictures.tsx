/*
 * Shows an editor's pictures with a button to add more. The list belongs to the caller, and each
 * change hands it a whole new array.
 */
import type { Editor } from '../native/Overlay'

interface Props {
  urls: string[]
  pick: NonNullable<Editor['pickPictures']>
  onChange: (urls: string[]) => void
}

/**
 * With 7 pictures `pick` is asked for 2 more, and at 9 the add button goes. Addresses are keys, so
 * the Set drops one picked twice.
 */
const most = 9

/** The pictures of a post. A tap takes one back. */
export const EditorPictures = ({ urls, pick, onChange }: Props) => (
  <div className="editor-pictures">
    {urls.map((url, index) => (
      <button
        key={url}
        type="button"
        className="editor-picture"
        aria-label={`移除第 ${index + 1} 张`}
        onClick={() => onChange(urls.filter(other => other !== url))}
      >
        <img src={url} alt="" draggable={false} />
      </button>
    ))}
    {urls.length < most && (
      <button
        type="button"
        className="editor-picture"
        aria-label="添加图片"
        onClick={() => pick(most - urls.length, picked => onChange([...new Set([...urls, ...picked])]))}
      >
        +
      </button>
    )}
  </div>
)
