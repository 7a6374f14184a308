import { observer } from 'mobx-react-lite'
import type { PictureActions } from '../native/PictureActions'

interface Props {
  actions: PictureActions
  /** The comments and the share panel are on other pages. */
  onLeave: () => void
}

/** What the member can do to the post while looking at its pictures. */
export const PictureBar = observer(function PictureBar({ actions, onLeave }: Props) {
  const { is_praised, praise_count, spread_count, comment_count } = actions.post
  const leaveFor = (act: () => void) => () => {
    onLeave()
    act()
  }
  const buttons = [
    {
      title: '分享',
      count: spread_count,
      press: leaveFor(actions.share),
      sign: 'M13 5l7 6.5-7 6.5v-4c-5 0-7.5 1.5-9 5 0-6 3-9.5 9-10z',
    },
    { title: '评论', count: comment_count, press: leaveFor(actions.comment), sign: 'M4 5h16v12h-8l-4.5 3.5V17H4z' },
    {
      title: '点赞',
      count: praise_count,
      press: actions.like,
      isOn: Boolean(is_praised),
      sign: 'M4 10.5h3.5V20H4zM7.5 10.5 11.5 4c2 0 2.5 1.5 2 5.5h6L18 20H7.5',
    },
  ]

  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: a tap beside the buttons does not close the viewer, that is all
    // biome-ignore lint/a11y/noStaticElementInteractions: as above
    <div className="images-bar" onClick={event => event.stopPropagation()}>
      {buttons.map(({ title, count, press, isOn, sign }) => (
        <button
          key={title}
          type="button"
          className="images-action"
          aria-pressed={isOn}
          aria-label={title}
          onClick={press}
        >
          <svg viewBox="0 0 24 24" aria-hidden="true">
            <path d={sign} />
          </svg>
          {count || title}
        </button>
      ))}
    </div>
  )
})
