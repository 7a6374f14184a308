/*
 * Names the current country, or says that none is chosen, and offers a button that opens the
 * choice of another.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { CurrentChoice } from '@/page/content/feed/pages/profession/CurrentChoice'

interface Props {
  /** Its name. */
  country?: string
  /**
   * Leaves out the button alone; the name stays. `OverseasFeedList` sets it as long as the current
   * country has no id.
   */
  hideSwitch?: boolean
  /**
   * Called by the button, whose `hitSlop` also takes touches up to 12 beyond its edges.
   */
  openSelectDilag: () => void
}

const { Switch, Words } = makeParts(tokens => ({
  Switch: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 12 }),
  Words: text({ fontSize: 13, fontWeight: 'normal', color: tokens['common-primary'] }),
}))

/** Above the list: which country its posts are about, and the way to others. */
export function CurrentCountryBar({ country, hideSwitch, openSelectDilag }: Props) {
  const { tokens } = useTheme()
  return (
    <CurrentChoice label="当前国家：" name={country || '未选择'}>
      {hideSwitch ? null : (
        <Switch activeOpacity={1} pressThrottle={800} hitSlop={12} onPress={openSelectDilag}>
          <IconPicture kind="exchange" width={10.5} height={12} color={tokens['common-primary']} />
          <Words>切换国家</Words>
        </Switch>
      )}
    </CurrentChoice>
  )
}
