/*
 * Centres the name field at the top of a form and passes each new name on as a change object. It
 * keeps no copy of its own, so the name shown changes when the owner hands down a new realname.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { RealNameInput } from '@/page/profile/edit/RealNameInput'

interface Props {
  realname?: string
  /**
   * Gets the changed field alone, for the owner to merge into its record.
   */
  updateInfo: (change: { realname: string }) => void
  style?: StyleProp<ViewStyle>
  forceRed?: boolean
  pingPage?: string
}

const { Block } = makeParts(() => ({ Block: view({ alignItems: 'center' }) }))

/** The name at the top of a form. */
export const NameWithEdit = ({ realname, updateInfo, style, forceRed, pingPage = '' }: Props) => (
  <Block style={style}>
    <RealNameInput
      value={realname}
      placeholder="姓名"
      onChangeText={realname => updateInfo({ realname })}
      forceRed={forceRed}
      useSeconedPage
      pingPage={pingPage}
      pingV2EventNamePre="NameWithEdit"
      req={usePageContext().req}
    />
  </Block>
)
