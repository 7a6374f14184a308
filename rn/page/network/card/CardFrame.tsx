import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { InView } from '@/core/exposure/InView'
import { usePageContext } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { useSidewaysMoves } from '@/page/network/card/useSidewaysMoves'
import { NETWORK_V6_MODULE_PADDING_LEFT, NETWORK_V6_MODULE_PADDING_RIGHT } from '@/page/network/module/moduleLayout'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

interface Props {
  avatar: ReactNode
  name: ReactNode
  /** Below the name. */
  children?: ReactNode
  /** At the right end, such as a button. */
  right?: ReactNode
  /** The look of the newer apps, whichever the member has. */
  isNew?: boolean
  /** What the caller records besides. */
  onShow?: () => void
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

const { Row, Lines } = makeParts(tokens => ({
  Row: touchable(
    {
      flexDirection: 'row',
      paddingTop: 20,
      paddingBottom: 10,
      paddingLeft: 20,
      paddingRight: 20,
      backgroundColor: tokens['bg-card'],
    },
    {
      isNew: {
        paddingTop: 12,
        paddingBottom: 12,
        paddingLeft: NETWORK_V6_MODULE_PADDING_LEFT,
        paddingRight: NETWORK_V6_MODULE_PADDING_RIGHT,
      },
    },
  ),
  Lines: view({ flex: 1, marginTop: 2, marginLeft: 8, marginRight: 8 }),
}))

/** The look of the app version that the member has. */
export const useIsNewCard = () => compareVersionV6(usePageContext().auth_info.version)

/** A row that is scrolled away and back shows the same record. */
const seen = forRun(() => new WeakSet<ContactCardData>())

/** The places of a person's card. A tap opens the profile, and whoever comes into view is recorded. */
export function CardFrame({ avatar, name, children, right, isNew, onShow, onPress, style }: Props) {
  const isNewApp = useIsNewCard()
  const row = useContactCard()
  const { card, _ping, _action, exposure_key, useLongPress, forbiddenLongPress, noLongPress } = row
  const moves = useSidewaysMoves(row.setEable)
  const show = () => {
    if (!card || seen().has(card)) return
    seen().add(card)
    _ping?.pingInView()
    row.updateExposureList?.(card.ktid)
    onShow?.()
  }
  const press = () => {
    onPress?.()
    _action?.onItemPress()
  }
  const isSilent = forbiddenLongPress || noLongPress
  return (
    <InView inviewKey={exposure_key} once onShow={show}>
      <View {...(useLongPress ? undefined : moves)}>
        <Row
          accessibilityRole="none"
          isNew={isNew ?? isNewApp}
          activeOpacity={card?.lock || row.needBlur ? 1 : 0.6}
          onPress={press}
          onLongPress={isSilent ? undefined : (row.onItemLongPress ?? row.closeRowByAndroid)}
          style={[row.mainStyle, style]}
        >
          {avatar}
          <Lines>
            {name}
            {children}
          </Lines>
          {right}
        </Row>
      </View>
    </InView>
  )
}
