/*
 * Shows in one row who may see the member's work content, and opens the page where that is chosen.
 * The row keeps no state: the number comes in as a prop, workContentLimit turns it into a short
 * label, and a new choice shows once the parent passes another number.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { ping } from '@/core/tracking/ping'
import { nameWith } from '@/core/util/nameWith'
import { workContentLimit } from '@/page/profile/settings/workContentLimits'

/**
 * `Choice` fills the rest of the row and its whole height of 54, so a tap on the empty space
 * before the value counts too.
 */
const { Row, Label, Choice, Value } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', height: 54, paddingHorizontal: 16 }),
  Label: text({ fontSize: 16, color: tokens['common-primary'] }),
  Choice: touchable({ flex: 1, flexDirection: 'row', alignItems: 'center', height: '100%', marginLeft: 12 }),
  Value: text({ flex: 1, marginRight: 4, textAlign: 'right', fontSize: 14, color: tokens['common-secondary'] }),
}))

const title = '谁可以看我的工作内容'

/** `setting` is the `profile_dist` in force. */
export function WorkContentRow({ setting }: { setting?: number }) {
  const { tokens } = useTheme()
  const choose = () => {
    ping('profile_pravicy.exp_detail_protect.click')
    openNodePage('user_conf/privacy_profile', { from: 'my_profile' }, { title: `${title}等资料` })
  }
  return (
    <Row>
      <Label>{title}</Label>
      <Choice accessibilityLabel={nameWith(title, workContentLimit(setting))} pressThrottle={500} onPress={choose}>
        <Value numberOfLines={1}>{workContentLimit(setting)}</Value>
        <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
      </Choice>
    </Row>
  )
}
