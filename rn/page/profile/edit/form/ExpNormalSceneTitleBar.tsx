import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import { getRenderRightText } from '@/components/bar/getRenderRightText'

interface Props {
  /** How far the page has scrolled. */
  state: { scrollY?: number }
  showFixedTitleBar?: boolean
  title?: string
  rightText?: string
  /** The button shows once the page is "finished". */
  status?: string
  onClose: () => void
  onDone: () => void
}

/** The title bar of an editor that a guide or a position has opened. */
export const ExpNormalSceneTitleBar = (bar: Props) => (
  <FadingTitleBar
    getTitle={isShown => (isShown ? (bar.title ?? '') : '')}
    leftIcon={DefaultIcons.close}
    closeFunc={bar.onClose}
    renderRight={bar.status === 'finished' ? getRenderRightText(bar.rightText ?? '', bar.onDone) : undefined}
    fullMode={!bar.showFixedTitleBar}
    scrollY={bar.showFixedTitleBar ? undefined : bar.state.scrollY}
    transparentStatusBarBg={!bar.showFixedTitleBar}
    dividerLine={bar.showFixedTitleBar}
  />
)
