/*
 * A button on the profile that opens the editor for a new post. The tap goes through the wrapper
 * from useIfAllowed before openNativePublish is called, and the request carries the profile as its
 * origin and the main publish target.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { openNativePublish } from '@/page/content/publish/entrance/openNativePublish'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'

/**
 * The radius of 18 is half the height of 36, which makes the ends round; change the two together.
 */
const { Button, Label } = makeParts(tokens => ({
  Button: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 36,
    marginTop: 8,
    borderRadius: 18,
    backgroundColor: tokens['bg-page'],
  }),
  Label: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/** Owners post from their profile. */
export function PublishEntry() {
  const context = usePageContext()
  const { tokens } = useTheme()
  const ifAllowed = useIfAllowed()
  // Has to be a function: ifAllowed(open) runs on every render to make the press handler, and
  // nothing may open before the tap.
  const open = () =>
    openNativePublish(context, 'vornkelto://postpub', { fr: 'profile', target: publishTargets.MainPublishTarget })
  return (
    <Button activeOpacity={0.7} onPress={ifAllowed(open)}>
      <IconPicture kind="plus" size={14} color={tokens['common-primary']} />
      <Label>发动态</Label>
    </Button>
  )
}
