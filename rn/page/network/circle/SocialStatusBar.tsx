/*
 * Shows the state of an import and opens the page of the groups on a tap. The key grows when
 * closed bars may speak again, so React mounts a new StatusBar whose own closed state starts anew.
 */
import { observer } from 'mobx-react-lite'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { SocialStatusBarView } from '@/page/network/circle/SocialStatusBarView'
import { getReopenedCount, useSocialStatusUpdate } from '@/page/network/circle/socialStatus'

/** Tells above the friend feed how far the import of friends' news is. */
export const SocialStatusBar = observer(() => <StatusBar key={getReopenedCount()} />)

function StatusBar() {
  const context = usePageContext()
  const { statusBarType, shouldShowStatusBar, getStatusBarText, closeStatusBar } = useSocialStatusUpdate()
  // The text is no state of its own: CueGroupStore sets it before it tells the status, so the
  // render that follows reads the new words.
  return shouldShowStatusBar ? (
    <SocialStatusBarView
      type={statusBarType}
      text={getStatusBarText()}
      onPress={() => openSchemaThrottle(context, screenRoute('CueGroupPage'))}
      onClose={closeStatusBar}
    />
  ) : null
}
