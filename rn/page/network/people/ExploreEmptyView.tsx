import { View } from 'react-native'
import { EMPTY_STATE_IMAGE_4 } from '@/components/empty/statePictures'
import { StateMessage } from '@/components/page/StateMessage'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import type { EmptyList } from '@/page/network/people/PeopleSource'

interface Props {
  conf: EmptyList
  /** The member's own record lacks what the list goes by. */
  lacksInfo?: boolean
}

/** A list without people. Where the member's own record is why, the way to complete it. */
export function ExploreEmptyView({ conf, lacksInfo }: Props) {
  const isNew = compareVersionV6(usePageContext().auth_info.version)
  const complete = useTapOnce(() => conf.Edit?.())
  const { emptyTipsOne, emptyTipsTwo, imgSrc, tip, btnText } = conf
  const words =
    lacksInfo && tip ? { title: tip, btnText, onPress: complete } : { title: emptyTipsOne, desc: emptyTipsTwo }
  return (
    // As high as it is, at the top of a list's end that may be as high as the page.
    <View>
      <StateMessage state="empty" image={isNew ? EMPTY_STATE_IMAGE_4 : imgSrc} {...words} />
    </View>
  )
}
