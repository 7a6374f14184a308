import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { dialogWords } from '@/components/overlay/dialogTexts'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { openOnlineServicePage } from '@/core/navigation/openers/openOnlineServicePage'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useCard } from '@/page/profile/card/CardRoot'

interface Props {
  visible: boolean
  /** The member is about to change the name, and may not be able to again this year. */
  isBeforeChange: boolean
  onClose: () => void
  /** Another page opens: the name is not changed now. */
  onLeave: () => void
}

const { Words, Link } = makeParts(tokens => ({
  Words: dialogWords(tokens, { marginBottom: 12, textAlign: 'left' }),
  Link: text({ color: tokens['common-link'] }),
}))

/** Why the name should be the true one. */
export function NameNotice({ visible, isBeforeChange, onClose, onLeave }: Props) {
  const most = useCard(({ update_rule }) => update_rule?.max_realname_update_time ?? 5)
  const isLast = useCard(({ update_rule }) => (update_rule?.cur_realname_update_time ?? 0) === most - 1)
  const askService = useTapOnce(() => {
    onLeave()
    openOnlineServicePage()
  })
  return (
    <ConfirmDialog visible={visible} singleBtn title="温馨提示" okText="知道了" onRequestClose={onClose}>
      <Words>
        栖栖是实名社交平台。为了方便你在栖栖更好的交流，我们鼓励你使用真实姓名（常用姓名）。
        {isBeforeChange && isLast ? `每年最多可修改${most}次，当前是最后一次，请谨慎操作。` : ''}
      </Words>
      <Words>
        最多可以输入10个汉字或20个英文字母，如果超出限制，可以
        <Link accessibilityRole="link" onPress={askService}>
          联系人工客服
        </Link>
        帮你解决。
      </Words>
    </ConfirmDialog>
  )
}
