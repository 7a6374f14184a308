/*
 * Shows a row with a fixed invitation to write a first post, which leads to the target in the
 * data.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { EntryArrow } from '@/components/layout/EntryArrow'
import { KTNative } from '@/core/bridge/KTNative'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { EntryRow, EntryTag, EntryTitle, EntryWords } from '@/page/content/creator/spread/entryParts'
import type { PublishBar } from '@/page/content/creator/spread/PublishBar'

interface Props {
  /**
   * Of this only target is used, and it is read when the row is pressed. The row shows with or
   * without one, so the caller decides: PublishBarRows leaves it out when there is no target.
   */
  data?: PublishBar
  style?: StyleProp<ViewStyle>
}

/** What a first post brings. */
export function FirstPostActivityRow({ data, style }: Props) {
  const { react_id } = usePageContext()
  const open = useTapOnce(() => KTNative.openSchema(react_id, data?.target))
  return (
    <EntryRow activeOpacity={0.8} onPress={open} style={style}>
      <EntryTag>活动</EntryTag>
      <EntryWords>
        <EntryTitle numberOfLines={1}>发布你的第一条帖子，领取限定勋章</EntryTitle>
      </EntryWords>
      <EntryArrow />
    </EntryRow>
  )
}
